import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { deviceHelpers } from '../../core/device';
import { useKeyboard } from '../../platform/useKeyboard';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { RoundButton } from '../basics/RoundButton';

interface Props {
  children: ReactNode;
  /** The text of the button that sends the form. */
  button: string;
  onSubmit: () => void;
  busy?: boolean;
  /** What has to be read before the button is pressed. */
  notice?: ReactNode;
  /** Keeps the button in sight over the keyboard, which hides it otherwise. */
  buttonStays?: boolean;
}

/** A page under a header: the fields of a form and, at its foot, the button that sends it. */
export function FormPage({ children, button, onSubmit, busy, notice, buttonStays = false }: Props) {
  const keyboard = useKeyboard();
  return (
    <Box types="grow white">
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.fields}
      >
        {children}
      </ScrollView>
      {(buttonStays || keyboard === 0) && (
        // Elsewhere the whole application ends above the keyboard.
        <Box style={[styles.foot, deviceHelpers.isIOS && { marginBottom: keyboard }]}>
          {notice}
          <RoundButton types="stretch semibold pb0" text={button} busy={busy} onPress={onSubmit} />
        </Box>
      )}
    </Box>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  fields: { flexGrow: 1, padding: baseSpacing, paddingTop: spacing(2) },
  foot: { padding: baseSpacing, paddingBottom: baseSpacing + Metrics.notchPadding },
});
