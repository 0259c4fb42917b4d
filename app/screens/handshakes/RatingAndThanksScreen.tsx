import { StyleSheet, View } from 'react-native';
import { Card } from '../../components/basics/Card';
import { Loading } from '../../components/basics/Loading';
import { LoadFailed } from '../../components/lists/LoadFailed';
import type { ScreenProps } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { useMember } from '../profile/useMember';
import { Badges, Stars } from './heads';

/** What others think of a member, in one card. */
export default function RatingAndThanksScreen({ params }: ScreenProps<'ProfileRatingAndThanks'>) {
  const { member, isLoading, load } = useMember(params);
  if (!member) return isLoading ? <Loading active opacity={1} /> : <LoadFailed onRetry={load} />;
  return (
    <View style={styles.page}>
      <Card style={styles.card}>
        <Stars member={member} />
        <Badges member={member} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: Metrics.grid.baseSpacing, backgroundColor: Colors.lightergray },
  card: { alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 210, padding: 18 },
});
