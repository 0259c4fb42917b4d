/*
 * Lays a white panel over a darkened screen, with a picture and words above a row of up to two
 * links. It holds no state: the caller decides through visible whether it shows, and both links
 * merely call the handlers they were given.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type ImageName, imageNamed } from '../assets/images';
import { Box } from '../components/basics/Box';
import { LinkButton } from '../components/basics/LinkButton';
import { SText } from '../components/basics/SText';
import { Window } from '../components/dialogs/DialogLayer';
import { BasicStyles } from '../theme/basicStyles';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

interface Props {
  visible?: boolean;
  image?: ImageName;
  title?: string;
  text?: string;
  cancelText?: string;
  /**
   * Called by the cancel link and also by the window's onEscape, so it can run even when no
   * cancelText is given.
   */
  dismiss?: () => void;
  okText?: string;
  /**
   * Runs without dismiss being called here, so a caller that wants the panel gone must clear
   * visible itself.
   */
  action?: () => void;
}

/** A hint at the foot of the screen. */
export const ModalBottom = ({
  visible,
  image,
  title,
  text,
  cancelText,
  dismiss,
  okText,
  action,
}: Props) => (
  <Window visible={visible} onEscape={dismiss}>
    <View style={styles.backdrop}>
      <View role="dialog" aria-modal aria-label={title} style={styles.panel}>
        <Box types="row" style={styles.hint}>
          {image && <Image source={imageNamed(image)} style={styles.image} />}
          <Box types="grow">
            <SText cls="size18 mb5">{title}</SText>
            <SText cls="secondary">{text}</SText>
          </Box>
        </Box>
        <Box types="row" style={styles.links}>
          {cancelText && <LinkButton cls="secondary" text={cancelText} onPress={dismiss} />}
          {okText && <LinkButton cls="accent" text={okText} onPress={action} />}
        </Box>
      </View>
    </View>
  </Window>
);

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
/**
 * The backdrop fills the window and pushes its child to the end, which puts the panel at the foot;
 * notchPadding then keeps the links off the very edge.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.6)' },
  panel: { paddingBottom: Metrics.notchPadding, backgroundColor: Colors.white },
  hint: { gap: baseSpacing, padding: baseSpacing },
  image: { width: horizontal(90), height: horizontal(90) },
  links: { ...BasicStyles.border.hr.top, padding: baseSpacing },
});
