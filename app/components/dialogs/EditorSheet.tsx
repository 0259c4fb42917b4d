import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';
import { ModalFullScreen } from './ModalFullScreen';

interface Props {
  visible: boolean;
  dismiss: () => void;
  title: string;
  /** The text of the small button beside the title. */
  button?: string;
  onPress?: () => void;
  children: ReactNode;
  /** Stands under what scrolls. */
  footer?: ReactNode;
}

/** A page over the screen that asks for one thing: a text, or a choice from a list. */
export const EditorSheet = ({
  visible,
  dismiss,
  title,
  button,
  onPress,
  children,
  footer,
}: Props) => (
  <ModalFullScreen visible={visible} dismiss={dismiss} style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
      <Box types="row padded" style={styles.header}>
        <SText role="heading" cls="grow size20 semibold">
          {title}
        </SText>
        {button && (
          <RoundButton types="white semibold shadow small pb0" text={button} onPress={onPress} />
        )}
      </Box>
      {children}
    </ScrollView>
    {footer}
  </ModalFullScreen>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  // Nothing scrolls under the cross.
  content: { marginTop: 48 + Metrics.statusBarHeight },
  header: {
    gap: baseSpacing,
    // As high without the button.
    minHeight: Metrics.scale.horizontal(40) + 2 * baseSpacing,
  },
});
