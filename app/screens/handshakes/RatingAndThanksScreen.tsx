import { StyleSheet, View } from 'react-native';
import { Card } from '../../components/basics/Card';
import type { ScreenProps } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { NoMember } from '../profile/NoMember';
import { useMember } from '../profile/useMember';
import { Badges, Stars } from './heads';

/** What others think of a member, in one card. */
export default function RatingAndThanksScreen({ params }: ScreenProps<'ProfileRatingAndThanks'>) {
  const found = useMember(params);
  const { member } = found;
  if (!member) return <NoMember {...found} />;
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
