/*
 * Blocks the application behind a page whose button opens the store of the platform. Meanwhile it
 * keeps dispatching checkVersion, through a listener on the application's state and, on devices
 * for which missesReturns holds, through a timer as well. The screen doesn't read the result, so
 * leaving is up to whatever handles that check.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';
import { RoundButton } from '../../components/basics/RoundButton';
import { Spacer } from '../../components/basics/Spacer';
import { SText } from '../../components/basics/SText';
import { appSettings } from '../../core/config';
import { deviceHelpers } from '../../core/device';
import global from '../../core/global';
import system from '../../core/system';
import { trans } from '../../core/texts/trans';
import { device } from '../../platform/device';
import { links } from '../../platform/links';
import { SystemPage } from './SystemPage';
import { atReturns, missesReturns } from './updateRules';

const { android, ios } = appSettings.stores;
const openStore = () => void links.open(deviceHelpers.isIOS ? ios : android);

/** This version may no longer be used. Once the back-end allows it again, its worker leaves here. */
export default function SystemUpdateAppScreen() {
  const dispatch = useDispatch();
  useEffect(() => {
    const check = () => void dispatch(system.checkVersion());
    // atReturns wraps the check into the listener, which is removed on unmount so that checks
    // don't go on from a page that is closed.
    const subscription = AppState.addEventListener('change', atReturns(check));
    return () => subscription.remove();
  }, [dispatch]);
  useEffect(() => {
    // Returning early leaves no cleanup either, so cleanIntervals isn't dispatched where no timer
    // was started here.
    if (!missesReturns(device)) return;
    // Checks every 3 seconds. The handle goes to the store and not to a local variable, which is
    // why the cleanup dispatches an action instead of calling clearInterval.
    dispatch(global.addInterval(setInterval(() => dispatch(system.checkVersion()), 3000)));
    return () => void dispatch(global.cleanIntervals());
  }, [dispatch]);
  return (
    <SystemPage title={trans('system.update.title')} subTitle={trans('system.update.subTitle')}>
      <Spacer height={20} />
      <SText cls="inverse center">{trans('system.update.text')}</SText>
      <Spacer heightSpacing={3} />
      <RoundButton
        types="stretch white big-text"
        text={trans('system.update.button')}
        onPress={openStore}
      />
    </SystemPage>
  );
}
