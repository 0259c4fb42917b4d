import { type ReactNode, StrictMode, Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { Loading } from './components/Loading';
import { analytics } from './core/analytics/analytics';
import { log } from './core/log';
import { dialogContents } from './dialogContents';
import { AppShell } from './navigation/shell/AppShell';
import { usePhoneEvents } from './navigation/shell/usePhoneEvents';
import { ActionSheetProvider } from './platform/actionSheet';
import { device } from './platform/device';
import { loadFonts } from './platform/fonts';
import { splash } from './platform/splash';
import { screens } from './routes';
import { startStore } from './store';
import { Metrics } from './theme/metrics';

// All of this is under way before the first drawing.
splash.keep();
const store = startStore();
const fonts = loadFonts().catch((error) => log('No fonts', error));
analytics.crashlyticsErrorHandler();

export const App = () => (
  <StrictMode>
    <Provider store={store}>
      <ActionSheetProvider>
        <Window>
          <Suspense fallback={<Loading active opacity={1} />}>
            <Written>
              <AppShell screens={screens} contents={dialogContents} />
            </Written>
          </Suspense>
        </Window>
      </ActionSheetProvider>
    </Provider>
  </StrictMode>
);

function Window({ children }: { children: ReactNode }) {
  usePhoneEvents();
  return <View style={styles.window}>{children}</View>;
}

/** Waits for the fonts, without which a phone can't draw a text. */
function Written({ children }: { children: ReactNode }) {
  use(fonts);
  return children;
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    overflow: 'hidden',
    // A browser's window may be wider than any phone.
    ...(device.os === 'web' && { width: Metrics.screenWidth, alignSelf: 'center' }),
  },
});
