import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BadgeThanks } from '../../components/BadgeThanks';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { LoadFailed } from '../../components/LoadFailed';
import { Loading } from '../../components/Loading';
import { Rating } from '../../components/Rating';
import { SText } from '../../components/SText';
import { useCommand } from '../../components/useCommand';
import { roleIn } from '../../core/exchange';
import { photoOf } from '../../core/pictures';
import { sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import myProfile from '../../state/myProfile';
import rate from '../../state/rate';
import type { RootState } from '../../state/root';
import { Metrics } from '../../theme/metrics';
import { receivedBy } from './ratingRules';

/** What the other side of an exchange has said about the member. */
export default function RateResultScreen() {
  const dispatch = useDispatch();
  const { params, navigate } = useNavigation<'RateResult'>();
  const me = useSelector((state: RootState) => state.myProfile.profile);
  const loaded = useSelector((state: RootState) => state.rate.request);
  const [send, isLoading] = useCommand();

  const { id } = params.request;
  const known = 'chat' in params.request ? params.request : loaded;
  const request = sameId(known?.id, id) ? known : null;
  const load = () => id && send(rate.get(id));
  useFocus(() => request || load());
  useEffect(() => () => void dispatch(rate.clean()), [dispatch]);

  const goHome = { type: 'white', text: trans('rating.rateResult.btn'), onPress: () => leave() };
  if (!request) {
    if (isLoading) return <Loading active opacity={1} />;
    const failed = <LoadFailed onRetry={load} />;
    return <InteractionContainer hideHeader contentComponent={failed} buttons={[goHome]} />;
  }

  const { judge, stars, texts, badges, extraPoints } = receivedBy(roleIn(request, me?.id), request);
  function leave() {
    // Who is happy with the application may say so in the store.
    if (me?.canRateAppV2 && stars === 5) dispatch(myProfile.setShowRateApp(true));
    navigate('HomeIndex');
  }
  ...
}
