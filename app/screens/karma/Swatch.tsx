import { View } from 'react-native';
import { Colors } from '../../theme/colors';

/** A disc in one of the colours of contribution and respect. */
export function Swatch({ color, size }: { color?: unknown; size: number }) {
  const { green, yellow, orange, red } = Colors;
  const backgroundColor = { green, yellow, orange, red }[String(color)];
  if (!backgroundColor) return null;
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor }} />;
}
