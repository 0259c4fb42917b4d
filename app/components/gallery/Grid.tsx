import { useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Metrics } from '../../theme/metrics';
import { Avatar } from '../Avatar';
import { Box } from '../Box';
import { GridSectionHeader } from '../GridSectionHeader';
import { InfiniteLoading } from '../InfiniteLoading';
import { Label } from '../Label';
import { MasonryGrid } from '../MasonryGrid';
import { SText } from '../SText';
import { Touchable } from '../Touchable';
import { faces, gifts } from './photos';

const items = Array.from({ length: 500 }, (_, id) => {
  const [name, photo] = gifts[id % gifts.length] as (typeof gifts)[number];
  return { id, name: `${name} ${id}`, photo, face: faces[id % faces.length] };
});

export function Grid() {
  const grid = useRef<{ scrollToTop: () => void }>(null);
  return (
    <MasonryGrid
      ref={grid}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={drawCard}
      ListHeaderComponent={
        <GridSectionHeader
          title="Cerca de ti, con un título que no cabe entero"
          rightButton={{ title: 'Ver todo', onPress: () => {} }}
        />
      }
      ListFooterComponent={<InfiniteLoading active />}
      onEndReached={() => grid.current?.scrollToTop()}
    />
  );
}

const drawCard = ({ item }: { item: (typeof items)[number] }) => (
  <Touchable style={styles.card} onPress={() => {}}>
    <Image source={item.photo} style={styles.photo} />
    {item.id % 5 === 0 && <Label text="Urge" icon color="orange" style={styles.label} />}
    <SText cls="size14 mt5 mb5" numberOfLines={1}>
      {item.name}
    </SText>
    <Box types="row push-left" style={{ gap: 5 }}>
      <Avatar types="product-glance" image={item.face} />
      <SText cls="size12 secondary" numberOfLines={1}>
        Ana
      </SText>
    </Box>
  </Touchable>
);

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  card: { width: horizontal(164), marginBottom: 10 },
  photo: { width: '100%', height: horizontal(164), borderRadius: 5 },
  label: { position: 'absolute', left: 8, top: horizontal(164) - 34 },
});
