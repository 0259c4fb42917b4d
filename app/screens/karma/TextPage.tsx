/*
 * Gives explaining pages one scrolling frame, with the text taken by its key and the content below
 * handed in by the page.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SText } from '../../components/basics/SText';
import { type TextKey, trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/** Explains something: a text, and below it what it is about. */
export const TextPage = ({ text, children }: { text: TextKey; children: ReactNode }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <SText style={styles.text}>{trans(text)}</SText>
    {children}
  </ScrollView>
);

const { baseSpacing } = Metrics.grid;
/**
 * The end gets twice the usual spacing plus the notch padding, so the last of the children can be
 * scrolled clear of the screen's edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: {
    gap: baseSpacing,
    padding: baseSpacing,
    paddingBottom: 2 * baseSpacing + Metrics.notchPadding,
  },
  text: { lineHeight: Metrics.scale.horizontal(22) },
});
