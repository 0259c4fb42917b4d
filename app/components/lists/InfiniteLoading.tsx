import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';

type Props = { active: boolean; style?: StyleProp<ViewStyle> };

/** Shows at the end of a list that more is on its way. */
export function InfiniteLoading({ active, style }: Props) {
  if (!active) return null;
  return (
    <Box types="center-all padded white" style={style}>
      <ActivityIndicator aria-label={trans('loading')} size="large" color={Colors.red} />
    </Box>
  );
}
