import { useDispatch } from 'react-redux';
import { Loading } from '../../components/basics/Loading';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useLoad } from '../../components/basics/useLoad';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { roleIn } from '../../core/exchange';
import { faceOf, photoOf } from '../../core/pictures';
import { sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import rate from '../../state/rate';
import { otherIn } from '../chats/chatRules';
import { Received } from './Received';
import { outcomeOf, receivedBy } from './ratingRules';

/** What the other side of an exchange has said about the member. */
export default function RateResultScreen({ params }: ScreenProps<'RateResult'>) {
  return <Result key={params.request.id} given={params.request} />;
}

function Result({ given }: { given: ScreenProps<'RateResult'>['params']['request'] }) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const me = useSelector((state) => state.myProfile.profile);
  const loaded = useSelector((state) => state.rate.request);
  const { id = '' } = given;
  const { load, hasFailed } = useLoad(() => rate.get(id));
  const known = 'chat' in given ? given : loaded;
  const request = sameId(known?.id, id) ? known : null;

  useFocus(() => request || load());
  useCleanUp(rate.clean);

  const role = request && roleIn(request, me?.id);
  const received = role && receivedBy(role, request);
  function goHome() {
    // Who is happy with the others may say so in the store.
    if (me?.canRateAppV2 && received?.stars === 5) dispatch(myProfile.setShowRateApp(true));
    navigate('HomeIndex');
  }
  const buttons = [{ type: 'white', text: trans('rating.rateResult.btn'), onPress: goHome }];
  if (!received) {
    if (!hasFailed) return <Loading active opacity={1} />;
    const failure = <LoadFailed onRetry={load} />;
    return <InteractionContainer hideHeader contentComponent={failure} buttons={buttons} />;
  }
  const other = otherIn(request, role);
  const { name } = other;
  const gift = photoOf(request.product)?.thumbnail.url;
  const page = interactions.INTERACTION_RATE_RESULT(faceOf(other), gift, name);
  if (outcomeOf(request, role) === 'pending') {
    const openChat = {
      type: 'red',
      text: trans('rating.rateResult.tipsBtn'),
      onPress: () => navigate('Chat', { chatId: request.chat.id }),
    };
    return (
      <InteractionContainer
        {...page}
        upperTitle={name}
        centered
        text={trans('rating.rateResult.pending', { name })}
        buttons={[openChat, ...buttons]}
      />
    );
  }
  return (
    <InteractionContainer
      {...page}
      buttons={buttons}
      contentComponent={<Received {...received} />}
    />
  );
}
