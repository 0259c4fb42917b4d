import { type ComponentType, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import global from '../../core/global';
import system from '../../core/system';
import { trans } from '../../core/texts/trans';
import { connectivity } from '../../platform/connectivity';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Metrics } from '../../theme/metrics';
import { Box } from './Box';
import { Live } from './Live';
import { SText } from './SText';

interface Options {
  /** For a page that says itself that there is no connection. */
  excludeFooter?: boolean;
  /** Leads home as soon as the device has a connection. */
  navigateOnConnect?: boolean;
}

/**
 * Lays the note "Sin conexión" under a component while the back-end can't be reached:
 * `withConnectivity()(Shell)`.
 */
export const withConnectivity =
  ({ excludeFooter = false, navigateOnConnect = false }: Options = {}) =>
  <Props extends object>(Wrapped: ComponentType<Props>) =>
    function Connected(props: Props) {
      const dispatch = useDispatch();
      const isConnected = useSelector((state) => state.global.connected);
      useEffect(
        () =>
          connectivity.onChange((isBack) => {
            if (!isBack) return;
            dispatch(global.connect());
            if (!navigateOnConnect) return;
            dispatch(navigation.home());
            dispatch(navigation.followParkedLink());
          }),
        [dispatch],
      );
      return (
        <Box types="grow">
          <Wrapped {...props} />
          {!excludeFooter && (
            <Live news={!isConnected && trans('networkNotFound')}>
              {!isConnected && <OfflineFooter />}
            </Live>
          )}
        </Box>
      );
    };

/** The phone may have had its connection all the time, so the back-end itself is asked. */
function OfflineFooter() {
  const dispatch = useDispatch();
  useEffect(() => {
    const timer = setInterval(() => dispatch(system.probeConnection()), 5000);
    return () => clearInterval(timer);
  }, [dispatch]);
  return (
    <Box types="row-center gray" style={styles.footer}>
      <Box style={styles.dot} />
      <SText cls="size12 bold">{trans('networkNotFound')}</SText>
    </Box>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, paddingTop: 8, paddingBottom: 8 + Metrics.notchPadding },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'tomato' },
});
