import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
import { useSettled } from '../../components/basics/useSettled';
import { Colors } from '../../theme/colors';

interface Props {
  children: ReactNode;
  /** What is to be ticked over the button. */
  choices?: ReactNode;
  button: string;
  onPress: () => void;
  /** Covers the step while something is sent. */
  isBusy?: boolean;
  isWhite?: boolean;
}

/** A step of the form, with the button that leads on: it lies where that of the last step was. */
export function StepPage({ children, choices, button, onPress, isBusy, isWhite }: Props) {
  const isSettled = useSettled();
  return (
    <Box
      types="grow"
      pointerEvents={isSettled ? 'auto' : 'box-only'}
      style={isWhite ? styles.white : styles.grey}
    >
      <ScrollView>{children}</ScrollView>
      <Footer>
        {choices && <Box style={styles.choices}>{choices}</Box>}
        <RoundButton types="stretch semibold pb0" text={button} onPress={onPress} />
      </Footer>
      <Loading active={isBusy ?? false} />
    </Box>
  );
}

const styles = StyleSheet.create({
  grey: { backgroundColor: Colors.lightergray },
  white: { backgroundColor: Colors.white },
  choices: { marginTop: -6, marginBottom: 10 },
});
