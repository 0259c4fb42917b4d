import { View } from 'react-native';
import { Metrics } from '../../theme/metrics';

type Props = {
  /** Points, scaled with the screen; 0 counts as not given. */
  height?: number;
  width?: number;
  /** `height` and `width` are per cent of the window. */
  percentage?: boolean;
  /** In standard gaps. */
  heightSpacing?: number;
  widthSpacing?: number;
  /** The share of the free space, without any size. */
  flex?: number;
};

/** Empty space. */
export function Spacer({
  height = 0,
  width = 0,
  percentage = false,
  heightSpacing = 0,
  widthSpacing = 0,
  flex = 1,
}: Props) {
  const { scale, grid } = Metrics;
  const { horizontal, vertical } = percentage ? scale.percentage : scale;
  const size = () => {
    if (heightSpacing) return { height: grid.spacing(heightSpacing) };
    if (height) return { height: vertical(height) };
    if (widthSpacing) return { width: grid.spacing(widthSpacing) };
    if (width) return { width: horizontal(width) };
    return { flex };
  };
  return <View style={size()} />;
}
