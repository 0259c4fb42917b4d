import type { ReactNode } from 'react';
import {
  Image,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type ImageName, imageNamed } from '../../assets/images';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { addNames } from '../../theme/names';
import { BoxAvoidKeyboard } from '../BoxAvoidKeyboard';
import { SText } from '../SText';
import { CloseButton } from './CloseButton';
import { Window } from './DialogLayer';

interface Props {
  visible?: boolean;
  /** Closes it; without this there is no cross, and only what it holds closes it. */
  dismiss?: () => void;
  image?: ImageName;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageStyle['resizeMode'];
  title?: string;
  /** Class names that are added to those of every title or text. */
  titleStyle?: string;
  text?: string;
  textStyle?: string;
  subText?: string;
  subTextStyle?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** For a dialog with a text field. */
  avoidKeyboard?: boolean;
  avoidKeyboardOffset?: number;
  /** Its buttons and fields. */
  children?: ReactNode;
}

/** A card in the middle of the darkened screen: every question and message. */
export function Modal({
  visible,
  dismiss,
  avoidKeyboard = false,
  avoidKeyboardOffset = -120,
  ...card
}: Props) {
  return (
    <Window visible={visible} onEscape={dismiss}>
      {avoidKeyboard ? (
        <BoxAvoidKeyboard
          withAutoDismiss
          keyboardVerticalOffset={avoidKeyboardOffset}
          style={styles.backdrop}
        >
          <Card dismiss={dismiss} {...card} />
        </BoxAvoidKeyboard>
      ) : (
        <View style={styles.backdrop}>
          <Card dismiss={dismiss} {...card} />
        </View>
      )}
    </Window>
  );
}
