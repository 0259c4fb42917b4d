import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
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

/** A step of the form, with the button that leads on. */
export const StepPage = ({ children, choices, button, onPress, isBusy, isWhite }: Props) => (
  <Box types="grow" style={isWhite ? styles.white : styles.grey}>
    <ScrollView>{children}</ScrollView>
    <Footer>
      {choices && <Box style={styles.choices}>{choices}</Box>}
      <RoundButton types="stretch semibold pb0" text={button} onPress={onPress} />
    </Footer>
    <Loading active={isBusy ?? false} />
  </Box>
);

const styles = StyleSheet.create({
  grey: { backgroundColor: Colors.lightergray },
  white: { backgroundColor: Colors.white },
  choices: { marginTop: -6, marginBottom: 10 },
});
