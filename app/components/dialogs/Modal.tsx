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
import { imageNamed } from '../../assets/images';
import type { ModalContent } from '../../core/dialogs/dialog';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { addNames } from '../../theme/names';
import { SText } from '../basics/SText';
import { BoxAvoidKeyboard } from '../forms/BoxAvoidKeyboard';
import { CloseButton } from './CloseButton';
import { Window } from './DialogLayer';

type Texts = 'title' | 'titleStyle' | 'text' | 'textStyle' | 'subText' | 'subTextStyle';

interface Props extends Pick<ModalContent, 'image' | Texts> {
  visible?: boolean;
  /** Closes it; without this there is no cross, and only what it holds closes it. */
  dismiss?: () => void;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageStyle['resizeMode'];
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
  ...rest
}: Props) {
  const card = <Card dismiss={dismiss} {...rest} />;
  return (
    <Window visible={visible} onEscape={dismiss}>
      {avoidKeyboard ? (
        <BoxAvoidKeyboard
          withAutoDismiss
          keyboardVerticalOffset={avoidKeyboardOffset}
          style={styles.backdrop}
        >
          {card}
        </BoxAvoidKeyboard>
      ) : (
        <View style={styles.backdrop}>{card}</View>
      )}
    </Window>
  );
}

function Card({
  dismiss,
  image,
  imageStyle,
  resizeMode = 'cover',
  title,
  titleStyle,
  text,
  textStyle,
  subText,
  subTextStyle,
  containerStyle,
  children,
}: Props) {
  return (
    <View role="dialog" aria-modal aria-label={title || text} style={[styles.card, containerStyle]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {image && (
          <Image
            source={imageNamed(image)}
            resizeMode={resizeMode}
            style={[styles.image, imageStyle]}
          />
        )}
        {title && (
          <SText role="heading" cls={addNames('title', titleStyle)}>
            {title}
          </SText>
        )}
        {text && <SText cls={addNames('text', textStyle)}>{text}</SText>}
        {subText && <SText cls={addNames('text', subTextStyle)}>{subText}</SText>}
        {children}
      </ScrollView>
      {dismiss && <CloseButton onPress={dismiss} style={styles.close} />}
    </View>
  );
}

const { spacing, baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: baseSpacing,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: {
    flexShrink: 1,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', padding: spacing(1.5), paddingTop: spacing(2.5) },
  image: { width: '100%' },
  close: { position: 'absolute', top: 0, right: 0 },
});
