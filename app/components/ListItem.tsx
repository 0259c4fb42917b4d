import { StyleSheet } from 'react-native';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';
import { Icon } from './Icon';
import { SText } from './SText';
import { Touchable } from './Touchable';

export interface ListItemProps {
  title: string;
  /** Without it the row only informs. */
  onPress?: () => void;
}

/** A row of a menu or of settings. */
export const ListItem = ({ title, onPress }: ListItemProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <SText cls="grow" numberOfLines={1}>
      {title}
    </SText>
    {onPress && <Icon name="chevron-right" size={12} color={Colors.darkgray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 20,
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
});
