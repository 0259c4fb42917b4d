import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { ItemText } from '../../components/items/ItemText';
import { Line, loading, Text } from '../../components/lists/skeletons/SkeletonShapes';
import type { Glimpse } from '../../core/navigator/params';
import { photosOf } from '../../core/pictures';
import { Metrics } from '../../theme/metrics';
import { actionsHeight } from './ItemActions';
import { ItemPhotos } from './ItemPhotos';

/** The page of an item that is on its way. What its opener knows of it stands in place already. */
export const ItemGlimpse = ({ given = {}, isWish }: { given?: Glimpse; isWish?: boolean }) => (
  <Box types="grow white">
    <ItemPhotos photos={photosOf(given)} isLoading />
    <Box style={styles.actions} />
    {given.name && <ItemText isWish={isWish} name={given.name} category={{ id: '', name: ' ' }} />}
    <Box {...loading} style={styles.text}>
      {!given.name && <Line type="title" width={200} />}
      <Text />
      <Text />
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  actions: { height: actionsHeight },
  text: { paddingHorizontal: Metrics.grid.baseSpacing },
});
