import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { roleIn } from '../../core/exchange';
import { faceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import rate from '../../state/rate';
import requests from '../../state/requests';
import { otherIn } from '../chats/chatRules';
import { outcomeOf } from './ratingRules';

/** Tells that the rating has arrived, and leads to that of the other side or back to the chat. */
export default function RateSuccessScreen({ params: { request } }: ScreenProps<'RateSuccess'>) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const me = useSelector(({ auth }) => auth.user);
  // With that the steps below have nothing left to go back to.
  useEffect(() => void dispatch(rate.clean()), [dispatch]);
  const role = roleIn(request, me?.id);
  const other = otherIn(request, role);
  const outcome = outcomeOf(request, role);
  const texts = `rating.rateSuccess.${outcome}.${role}` as const;
  function openChat() {
    dispatch(requests.cleanRequest());
    navigate('Chat', { chatId: request.chat.id });
  }
  return (
    <InteractionContainer
      {...interactions.INTERACTION_RATE_SUCCESS(`${outcome}.${role}`, faceOf(other))}
      centered
      contentTitle={trans(`${texts}.contentTitle`)}
      text={trans(`${texts}.description`, { name: other.name })}
      buttons={[
        outcome === 'done'
          ? {
              type: 'white',
              text: trans(`${texts}.btn`),
              onPress: () => navigate('RateResult', { request }),
            }
          : { type: 'white', text: trans(`${texts}.tipsBtn`), onPress: openChat },
      ]}
    />
  );
}
