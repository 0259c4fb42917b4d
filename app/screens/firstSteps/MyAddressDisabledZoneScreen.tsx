/*
 * Holds a new member in a zone that isn't enabled until they choose to go on or the zone's status
 * lets them pass. The status is fetched again on arrival, and an effect watches the stored value.
 * That effect and the pioneer button share one way out, which works once per visit. Joining the
 * mailing list stays on the screen, takes away its own button and brings up a logout link.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { analytics } from '../../core/analytics/analytics';
import global from '../../core/global';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import wizard from '../../state/wizard';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

const { disabledZone } = analytics.events;

/** Lets a new member be among the first where the service hasn't started yet, or wait for it. */
export default function MyAddressDisabledZoneScreen() {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  // Without a profile or a zone the name is empty and the status undefined, which the check below
  // takes as a reason to go on.
  const { name = '', status } = useSelector((state) => state.myProfile.profile?.zone) ?? {};
  const [isWaiting, setWaiting] = useState(false);
  const [send, isSending] = useCommand();
  const goOn = useGoingOn();

  useEffect(() => {
    analytics.trackEvent(disabledZone.showScreen);
    dispatch(myProfile.fetchZone());
  }, [dispatch]);
  // Runs on mounting with the status already stored, before the fetch has answered, and again only
  // when the value changes. So "disabled" followed by "disabled" stays here, while "disabled"
  // followed by "enabled" leads on. As an effect event it calls the goOn of the latest render.
  const check = useEffectEvent(() => {
    if (!status || status === 'enabled') goOn();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it looks again at each other status
  useEffect(() => check(), [status]);

  async function bePioneer() {
    analytics.trackEvent(disabledZone.bePioneer);
    // The result isn't looked at, unlike in wait. Should the status change meanwhile and lead on
    // first, the goOn below does nothing.
    await send(myProfile.markAsPioneer());
    goOn();
  }
  async function wait() {
    analytics.trackEvent(disabledZone.SubscribeWaitlist);
    // On a falsy result there are no thanks, and the mailing list button stays for another try.
    if (!(await send(myProfile.addToMailingListForItsZone()))) return;
    const thanks = 'addressRequest.disabledZone.mailingListModal';
    dispatch(global.info({ ...titled(thanks, { name }), button: trans(`${thanks}.okText`) }));
    setWaiting(true);
  }
  function changeAddress() {
    analytics.trackEvent(disabledZone.changeAddress);
    back();
  }
  // While waiting, the full key is addressRequest.disabledZone.addedToMailingList.title, otherwise
  // addressRequest.disabledZone.title.
  const title = isWaiting ? 'addedToMailingList.title' : 'title';
  return (
    <Box types="grow white center" style={styles.page}>
      <SText role="heading" cls="size24 semibold center">
        {trans(`addressRequest.disabledZone.${title}`, { name })}
      </SText>
      <SText cls="secondary center">{trans('addressRequest.disabledZone.text')}</SText>
      <Box style={styles.buttons}>
        <RoundButton
          types="stretch semibold"
          text={trans('addressRequest.disabledZone.pioneerBtn')}
          disabled={isSending}
          onPress={bePioneer}
        />
        {!isWaiting && (
          <RoundButton
            types="stretch semibold pb0"
            text={trans('addressRequest.disabledZone.addMeToMailingListBtn')}
            disabled={isSending}
            onPress={wait}
          />
        )}
      </Box>
      <Touchable onPress={changeAddress} style={styles.change}>
        <Icon name="map-marker" size={16} color={Colors.red} />
        <SText>{trans('addressRequest.disabledZone.changeAddressBtn')}</SText>
      </Touchable>
      {isWaiting && (
        <LinkButton
          cls="secondary center"
          text={trans('addressRequest.disabledZone.logout')}
          onPress={() => dispatch(auth.logout())}
        />
      )}
    </Box>
  );
}

/** Leads on once for each visit, however many answers say so. */
function useGoingOn() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const hasSteps = useSelector(({ wizard }) => wizard.requirements.length > 0);
  // A ref rather than state, so that a second call before the next render already sees the change.
  const isHere = useRef(true);
  // Coming back to the screen, still mounted, allows one more way out.
  useFocus(() => {
    isHere.current = true;
  });
  useEffect(
    () => () => {
      // A request may still be pending when the screen unmounts; its answer must not navigate any
      // more.
      isHere.current = false;
    },
    [],
  );
  return () => {
    if (!isHere.current) return;
    // Cleared before navigating, so that whichever caller comes second stops at the line above.
    isHere.current = false;
    if (hasSteps) dispatch(wizard.navigateToNextIfNeeded());
    else navigate('HomeIndex');
  };
}

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { gap: baseSpacing, padding: spacing(1.5) },
  buttons: { marginTop: spacing(2) },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: baseSpacing,
  },
});
