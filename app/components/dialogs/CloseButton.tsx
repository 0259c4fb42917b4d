import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Icon } from '../basics/Icon';
import { Touchable } from '../basics/Touchable';

interface Props {
  onPress: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross that closes what lies over a screen. */
export const CloseButton = ({ onPress, size = 15, color = Colors.darkgray, style }: Props) => (
  <Touchable aria-label={trans('close')} onPress={onPress} style={[styles.button, style]}>
    <Icon name="times" size={size} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
