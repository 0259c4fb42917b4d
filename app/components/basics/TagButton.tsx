import { StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from './Box';
import { SText } from './SText';
import { Touchable } from './Touchable';

type Props = {
  label: string;
  selected?: boolean;
  onPress?: () => void;
  /** A count in a bubble at the corner. */
  badge?: string | number | false;
  badgeColor?: string;
};

/** A pill that filters a list. */
export function TagButton({ label, selected = false, onPress, badge, badgeColor }: Props) {
  return (
    <Touchable
      isOn={selected}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={[styles.tag, selected && styles.selected]}
    >
      <SText cls={`size13 ${selected ? 'semibold accent' : 'secondary'}`} numberOfLines={1}>
        {label}
      </SText>
      {badge !== undefined && badge !== false && (
        <Box types="center-all" style={[styles.badge, { backgroundColor: badgeColor }]}>
          <SText cls="size10 semibold white">{badge}</SText>
        </Box>
      )}
    </Touchable>
  );
}

const { horizontal } = Metrics.scale;
const height = horizontal(36);
const styles = StyleSheet.create({
  tag: {
    height,
    justifyContent: 'center',
    marginRight: horizontal(8),
    paddingHorizontal: horizontal(14),
    borderWidth: 1,
    borderColor: Colors.darkgray,
    borderRadius: height / 2,
  },
  selected: { borderColor: Colors.red, backgroundColor: Colors.lightRed },
  badge: {
    position: 'absolute',
    top: -10,
    right: -9,
    zIndex: 1,
    minWidth: 25,
    height: 25,
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: 13,
  },
});
