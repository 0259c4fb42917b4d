import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import type { Dismissing } from '../../core/dialogs/dialog';
import type { Wish } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { categoryAll } from '../../state/categories';
import navigation from '../../state/navigation';
import { Metrics } from '../../theme/metrics';

interface Props extends Dismissing {
  wish: Wish;
  match: NonNullable<Wish['match']>;
}

/** Shows a gift like the wish that has just been published, and leads to the others. */
export default function MatchPage({ wish, match, dismiss }: Props) {
  const dispatch = useDispatch();
  function search() {
    dismiss();
    dispatch(navigation.wish({ wish }));
    dispatch(similarTo(wish));
  }
  return (
    <View style={styles.page}>
      <SText role="heading" cls="size22 bold mb10">
        {match.name}
      </SText>
      <SText cls="size18">{match.description}</SText>
      <View style={styles.foot}>
        <RoundButton
          types="stretch semibold pb0"
          text={trans('publish.wish.similarGifts')}
          onPress={search}
        />
      </View>
    </View>
  );
}

/** Searches all gifts for what a wish asks for. */
export const similarTo = ({ title }: Pick<Wish, 'title'>) =>
  navigation.search({ target: { category: categoryAll, text: title, withoutRadius: true } });

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { flex: 1, padding: spacing(1.5), paddingTop: 8 },
  foot: { flex: 1, justifyContent: 'flex-end', paddingTop: baseSpacing },
});
