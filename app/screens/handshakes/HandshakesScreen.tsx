import { ScrollView, StyleSheet } from 'react-native';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { HandshakeCard } from './HandshakeCard';

/** One handshake, or all those of a gift that was given several times. */
export default function HandshakesScreen({ params }: ScreenProps<'Handshake' | 'Handshakes'>) {
  const { push } = useNavigation();
  const { isMyProfile, myId } = params;
  const shown = 'handshakes' in params ? params.handshakes : [params.handshake];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
      {shown.map((handshake) => {
        const { id, judge, product } = handshake;
        return (
          <HandshakeCard
            key={id}
            item={handshake}
            isMyProfile={isMyProfile}
            myId={myId}
            onPress={judge.id ? () => push('Profile', { profile: judge }) : undefined}
            onPressItem={() => push('Product', { product })}
          />
        );
      })}
    </ScrollView>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  cards: { gap: 14, padding: baseSpacing, paddingBottom: 40 },
});
