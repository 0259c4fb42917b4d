/*
 * Draws a section's title as a heading on a light gray band, cut to one line. The caller's `style`
 * comes after the band's own and so overrides it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { SText } from '../basics/SText';

/**
 * `uppercase` changes the string itself; without it the title stands as given.
 */
type Props = { title: string; uppercase?: boolean; style?: StyleProp<ViewStyle> };

/** The band over a section of a list. */
export const ListSectionHeader = ({ title, uppercase = false, style }: Props) => (
  <Box types="padded-horizontal" style={[styles.band, style]}>
    <SText role="heading" cls="semibold darkgray" numberOfLines={1} style={styles.title}>
      {uppercase ? title.toUpperCase() : title}
    </SText>
  </Box>
);

const styles = StyleSheet.create({
  band: { paddingVertical: 10, backgroundColor: Colors.lightergray },
  title: { fontSize: Metrics.scale.horizontal(11), letterSpacing: 1 },
});
