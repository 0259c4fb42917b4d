import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Boundary } from '../../components/basics/Boundary';
import { Loading } from '../../components/basics/Loading';
import { Toast } from '../../components/basics/Toast';
import { withConnectivity } from '../../components/basics/withConnectivity';
import { Beneath, DialogLayer } from '../../components/dialogs/DialogLayer';
import { Fault } from '../../components/lists/Fault';
import { analytics } from '../../core/analytics/analytics';
import system from '../../core/system';
import auth from '../../state/auth';
import { useSelector, useStore } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import type { RootState } from '../../state/root';
import { Navigator, type Screens } from '../Navigator';
import { AppRating } from './AppRating';
import { AvailabilityGate } from './AvailabilityGate';
import { Banners } from './Banners';
import { isPage } from './dismissal';
import { GlobalDialog } from './GlobalDialog';
import { ModalEmail } from './ModalEmail';
import { PurchaseModal, PurchaseSuccessModal } from './PurchaseDialogs';
import { RaisedPage } from './RaisedPage';
import { usePurchaseReports } from './usePurchaseReports';

interface Props {
  screens: Screens;
}

/** The screens, and all that lies over them whichever of them shows. */
export const AppShell = withConnectivity()((props: Props) => (
  <AvailabilityGate>
    <Boundary instead={(retry) => <Fault onRetry={retry} />}>
      <Shell {...props} />
    </Boundary>
  </AvailabilityGate>
));

function Shell({ screens }: Props) {
  const dispatch = useDispatch();
  const isReady = useSelector((state) => state.system.isRehydrated);
  const { show, opacity } = useSelector((state) => state.loading);
  const isPageRaised = useSelector(({ global }) => isPage(global.modalRequest));
  useEffect(() => void dispatch(system.closeSplashScreen()), [dispatch]);
  useFirstScreen(screens);
  usePurchaseReports();
  useParkedEvents();
  if (!isReady) return <Loading active opacity={1} />;
  return (
    <View style={styles.fill}>
      <DialogLayer>
        <Beneath isCovered={isPageRaised}>
          <Navigator screens={screens} />
        </Beneath>
        <RaisedPage />
        <Loading active={show} opacity={opacity} />
        <GlobalDialog />
        <ModalEmail />
        <PurchaseModal />
        <PurchaseSuccessModal />
        <AppRating />
      </DialogLayer>
      <PurchaseToast />
      <Banners />
    </View>
  );
}

/** Fetches the first screen while the start is still asking the back-end. */
function useFirstScreen(screens: Screens) {
  const name = useSelector(({ auth: { authenticated } }: RootState) =>
    authenticated ? 'HomeIndex' : 'PreWelcome',
  );
  useLayoutEffect(() => void screens[name]?.fetch().catch(() => undefined), [screens, name]);
}

/** Reports what workers have left to report, each event once. */
function useParkedEvents() {
  const { dispatch, getState } = useStore();
  const isAnyParked = useSelector((state) => state.auth.pendingAnalyticsEvents.length > 0);
  useEffect(() => {
    if (!isAnyParked) return;
    const parked = getState().auth.pendingAnalyticsEvents;
    dispatch(auth.clearAnalyticsEvents());
    for (const name of parked) analytics.trackEvent(analytics.events[name]);
  }, [dispatch, getState, isAnyParked]);
}

function PurchaseToast() {
  const dispatch = useDispatch();
  const isShown = useSelector((state) => state.myProfile.processingPurchaseToast);
  return (
    <Toast
      visible={isShown}
      leftText="Estamos procesando tu compra"
      rightText="Cerrar"
      makesRoom
      onPressRight={() => dispatch(myProfile.setProcessingPurchaseToast(false))}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
