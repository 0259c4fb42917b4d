import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

interface Props {
  isMuted: boolean;
  onChange: (isMuted: boolean) => void;
  color?: string;
  /** Where it floats. */
  style: StyleProp<ViewStyle>;
}

/** Turns the sound of a film on and off. */
export const SoundButton = ({ isMuted, onChange, color = Colors.red, style }: Props) => (
  <Touchable
    aria-label={trans(isMuted ? 'spoken.unmute' : 'spoken.mute')}
    onPress={() => onChange(!isMuted)}
    style={[styles.button, style]}
  >
    <Icon name={isMuted ? 'mute' : 'unmute'} size={24} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
