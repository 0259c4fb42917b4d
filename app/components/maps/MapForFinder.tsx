import type { StyleProp, ViewStyle } from 'react-native';
import Images from '../../assets/images';
import type { Point } from '../../platform/location';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { StillMap } from './StillMap';

type Props = {
  /** The radius is in metres. */
  coords: Point & { radius: number };
  width?: number;
  height?: number;
  /** How many degrees it shows, if not as many as the circle needs. */
  delta?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** In degrees: a search without a limit shows the country, not half of the earth. */
const country = 10;

/** Where a search looks. */
export function MapForFinder({
  coords,
  width = Metrics.screenWidth,
  height = 150,
  delta,
  onPress,
  style,
}: Props) {
  const { stroke, fill } = Colors.map;
  const degrees = delta ?? Math.min(0.00003 * coords.radius, country);
  return (
    <StillMap
      region={{ ...coords, latitudeDelta: degrees, longitudeDelta: degrees }}
      flag={{ ...coords, image: Images.mapMarkerFlag }}
      circle={{ ...coords, stroke, fill }}
      onPress={onPress}
      style={[{ width, height }, style]}
    />
  );
}
