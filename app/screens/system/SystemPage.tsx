/*
 * Centres a title, a subtitle and optional extra content on a gradient that fills the screen. It
 * holds no state and offers no way out itself; a page that needs a button passes it as children,
 * which land below the subtitle.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { Metrics } from '../../theme/metrics';

interface Props {
  title: string;
  subTitle: string;
  children?: ReactNode;
}

/** A page on which the service itself tells why the member can't go on. */
export const SystemPage = ({ title, subTitle, children }: Props) => (
  <LinearGradient types="horizontal" style={styles.page}>
    <SText role="heading" cls="title inverse">
      {title}
    </SText>
    <SText cls="size20 inverse center">{subTitle}</SText>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: Metrics.grid.spacing(2) },
});
