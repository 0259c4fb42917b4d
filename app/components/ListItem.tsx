import { StyleSheet } from 'react-native';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';
import { Icon } from './Icon';
import { SText } from './SText';
import { Switch } from './Switch';
import { Touchable } from './Touchable';

export interface ListItemProps {
  title: string;
  /** What is set, at the end of the row. */
  text?: string;
  /** Without it the row only informs. */
  onPress?: () => void;
  /** Puts a switch at the end of the row. */
  switchData?: { value: boolean; onValueChange: (value: boolean) => void };
}

/** A row of a menu or of settings. */
export const ListItem = ({ title, text, onPress, switchData }: ListItemProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <SText cls="grow" numberOfLines={1}>
      {title}
    </SText>
    {text && (
      <SText cls="secondary" numberOfLines={1} style={styles.text}>
        {text}
      </SText>
    )}
    {switchData && <Switch aria-label={title} {...switchData} />}
    {onPress && <Icon name="chevron-right" size={12} color={Colors.darkgray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: Metrics.scale.horizontal(20) + 40,
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  text: { flexShrink: 1 },
});
