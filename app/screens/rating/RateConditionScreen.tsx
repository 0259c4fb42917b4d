import { useDispatch } from 'react-redux';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { ConditionList } from '../../components/dialogs/Selectors';
import global from '../../core/global';
import { photoOf } from '../../core/pictures';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import rate from '../../state/rate';
import { useRating } from './useRating';

/** The receiver says in which condition the gift arrived. */
export default function RateConditionScreen({ params }: ScreenProps<'RateCondition'>) {
  const dispatch = useDispatch();
  const { navigate, back } = useNavigation();
  const rating = useRating(params.request);
  if (!rating) return null;
  const { quality } = rating.rate;
  const goOn = () =>
    quality
      ? navigate('RateThanks', params)
      : dispatch(global.error({ ...titled('rating.rateCondition.error'), code: 'not_condition' }));
  return (
    <InteractionContainer
      {...interactions.INTERACTION_RATE_CONDITION(photoOf(rating.request.product)?.thumbnail.url)}
      onClickBacker={back}
      buttons={[{ type: 'red', text: trans('rating.rateCondition.next'), onPress: goOn }]}
      contentComponent={
        <ConditionList
          selected={quality}
          onSelect={({ id }) => id !== 'all' && dispatch(rate.updateRate({ quality: id }))}
        />
      }
    />
  );
}
