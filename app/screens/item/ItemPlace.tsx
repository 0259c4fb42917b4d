import { StyleSheet, View } from 'react-native';
import { MapProduct } from '../../components/maps/MapProduct';
import { UserGlance } from '../../components/members/UserGlance';
import { Metrics } from '../../theme/metrics';
import type { AnyItem } from './kinds';

interface Props {
  item: AnyItem;
  mine: boolean;
  hideMap?: boolean;
}

/** Where an item is, and with whom. */
export const ItemPlace = ({ item, mine, hideMap }: Props) => (
  <View style={styles.cards}>
    {!hideMap && (
      <View style={styles.map}>
        <MapProduct coords={item.location} width={mapWidth} />
      </View>
    )}
    {!mine && <UserGlance data={item.user} showFooter />}
  </View>
);

const { baseSpacing } = Metrics.grid;
const mapWidth = Metrics.screenWidth - 2 * baseSpacing;
const styles = StyleSheet.create({
  cards: { gap: baseSpacing, paddingHorizontal: baseSpacing, paddingBottom: baseSpacing },
  map: { borderRadius: 10, overflow: 'hidden' },
});
