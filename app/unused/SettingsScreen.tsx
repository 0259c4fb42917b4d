import { ScrollView, StyleSheet } from 'react-native';
import type { IconName } from '../assets/glyphs';
import { Box } from '../components/basics/Box';
import { SText } from '../components/basics/SText';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';
import { SocialSwitch } from './SocialSwitch';

const networks = [
  { name: 'Twitter', icon: 'twitter', tintColor: Colors.twitter },
  { name: 'Google', icon: 'google', tintColor: Colors.google },
  { name: 'Facebook', icon: 'facebook', tintColor: Colors.facebook },
] satisfies { name: string; icon: IconName; tintColor: string }[];

/** Stands under no route yet, and keeps nothing of what is switched. */
export const SettingsScreen = () => (
  <ScrollView style={styles.page}>
    <Box types="padded">
      <SText role="heading" style={styles.title}>
        CONNECT YOUR ACCOUNT
      </SText>
      {networks.map((network) => (
        <Box key={network.name} types="hr-b">
          <SocialSwitch {...network} />
        </Box>
      ))}
    </Box>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.background },
  title: { color: Colors.primary, marginBottom: Metrics.grid.baseSpacing / 2 },
});
