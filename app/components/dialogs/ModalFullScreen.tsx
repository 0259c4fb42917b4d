import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { CloseButton } from './CloseButton';
import { Window } from './DialogLayer';

interface Props {
  visible?: boolean;
  /** Closes it; without this there is no cross. */
  dismiss?: () => void;
  style?: StyleProp<ViewStyle>;
  closeButtonColor?: string;
  closeButtonStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lays what it holds, which draws its own ground, over the whole screen. */
export const ModalFullScreen = ({ visible, closeButtonStyle, ...page }: Props) => (
  <Window visible={visible} onEscape={page.dismiss}>
    <Page
      closeButtonColor={Colors.red}
      closeButtonStyle={[styles.right, closeButtonStyle]}
      {...page}
    />
  </Window>
);

/** A white page that rises over the screen, such as a large map. Only its cross closes it. */
export const BigModal = ({
  visible,
  withoutStatusBar = true,
  style,
  ...page
}: Props & {
  /** Leaves the status bar in sight. */
  withoutStatusBar?: boolean;
}) => (
  <Window visible={visible} slides>
    <Page {...page} style={[styles.sheet, withoutStatusBar && styles.underStatusBar, style]} />
  </Window>
);

const Page = ({ dismiss, style, closeButtonColor, closeButtonStyle, children }: Props) => (
  <View role="dialog" aria-modal style={[styles.page, style]}>
    {children}
    {dismiss && (
      <CloseButton
        onPress={dismiss}
        size={20}
        color={closeButtonColor}
        style={[styles.close, closeButtonStyle]}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  sheet: { backgroundColor: Colors.background },
  underStatusBar: { marginTop: Metrics.statusBarHeight },
  close: { position: 'absolute', top: Metrics.notchPadding },
  right: { top: Metrics.statusBarHeight, right: 0 },
});
