import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from './Box';
import { RoundButton } from './RoundButton';
import { SText } from './SText';

interface Props {
  title: string;
  /** A picture beside the title. */
  picture?: ReactNode;
  paragraphs: string[];
  button: string;
  onPress: () => void;
  /** Stands between the texts and the button. */
  children?: ReactNode;
}

/** A page without a header that explains something and then leads back. */
export const Explanation = ({ title, picture, paragraphs, button, onPress, children }: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Box types="row-center" style={styles.head}>
      <SText role="heading" cls="size24 semibold secondary center" style={styles.title}>
        {title}
      </SText>
      {picture}
    </Box>
    {paragraphs.map((text) => (
      <SText key={text} style={styles.text}>
        {text}
      </SText>
    ))}
    {children}
    <RoundButton types="semibold small-padded pb0" text={button} onPress={onPress} />
  </ScrollView>
);

const { spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacing(1.25),
    padding: spacing(1.5),
    paddingTop: spacing(1.5) + Metrics.statusBarHeight,
  },
  head: { justifyContent: 'center', gap: 10 },
  title: { flexShrink: 1 },
  text: { lineHeight: Metrics.scale.horizontal(22) },
});
