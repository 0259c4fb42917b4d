import { ScrollView, StyleSheet, View } from 'react-native';
import { deviceHelpers } from '../../core/device';
import { Colors } from '../../theme/colors';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { SkeletonUserGlance } from './rows';
import { Card, contentWidth, Line, loading, Point, Text } from './shapes';

/** The page of a gift or a wish. */
export function SkeletonProductScreen() {
  return (
    <ScrollView {...loading} style={styles.page}>
      <Box types="container pa-spacing">
        <Card types="row align-center mb-spacing" height={54}>
          <Line width={100} style={styles.alone} />
          <Icon name="chevron-right" size={12} color={Colors.gray} />
        </Card>
        <View style={styles.photos} />
        <Box types="row mt10 middle" style={styles.points}>
          <Point />
          <Point />
          <Point />
        </Box>
        <Box types="row mt10 flex-end align-center" style={styles.actions}>
          <Icon name="heart" color={Colors.gray} />
          <Icon name={deviceHelpers.isIOS ? 'share-apple' : 'share-android'} color={Colors.gray} />
        </Box>
        <Box types="mt10 mb20">
          <Line width={100} />
          <Line width={200} />
          <Line width={150} />
        </Box>
        <Box types="mb10">
          <Text />
          <Text />
        </Box>
        <Box types="hr-b mb20" />
        <SkeletonUserGlance />
      </Box>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.background },
  alone: { marginBottom: 0 },
  photos: { width: contentWidth, height: 200, borderRadius: 5, backgroundColor: Colors.gray },
  points: { gap: 10 },
  actions: { gap: 15 },
});
