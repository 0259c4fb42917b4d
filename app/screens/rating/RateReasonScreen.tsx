import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import global from '../../core/global';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import rate from '../../state/rate';
import { Comment } from './Comment';
import { useRating } from './useRating';

/** Has a bad mark explained. */
export default function RateReasonScreen({ params }: ScreenProps<'RateReason'>) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const [send, isBusy] = useCommand({ tells: true });
  const rating = useRating(params.request);
  if (!rating) return null;
  const { text } = rating.rate;
  function goOn() {
    if (!text) {
      dispatch(global.error({ ...titled('rating.rateReason.error'), code: 'not_reason' }));
    } else if (rating?.role === 'giver') send(rate.sendRate());
    else navigate('RateCondition', params);
  }
  return (
    <FormPage button={trans('rating.rateReason.next')} onSubmit={goOn} busy={isBusy}>
      <SText role="heading" cls="size20 semibold mb10">
        {trans('rating.rateReason.title')}
      </SText>
      <SText cls="secondary">{trans('rating.rateReason.text')}</SText>
      <Comment
        label={trans('rating.rateReason.title')}
        value={text}
        onChange={(written) => void dispatch(rate.updateRate({ text: written }))}
      />
    </FormPage>
  );
}
