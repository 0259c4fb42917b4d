import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SText } from '../../components/basics/SText';
import { Metrics } from '../../theme/metrics';

interface Props {
  title: string;
  children: ReactNode;
  /** The buttons at the foot. */
  foot: ReactNode;
}

/** What fills a page that tells how a request or an offer was answered. */
export const Answered = ({ title, children, foot }: Props) => (
  <View style={styles.page}>
    <SText role="heading" cls="size24 bold mb10">
      {title}
    </SText>
    {children}
    <View style={styles.foot}>{foot}</View>
  </View>
);

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { flex: 1, padding: spacing(1.5) },
  foot: { flex: 1, justifyContent: 'flex-end', gap: 10, paddingTop: baseSpacing },
});
