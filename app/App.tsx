import { StrictMode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { analytics } from './core/analytics/analytics';
import { log } from './core/log';
import { AppShell } from './navigation/shell/AppShell';
import { usePhoneEvents } from './navigation/shell/usePhoneEvents';
import { AboveBars } from './platform/AboveBars';
import { ActionSheetProvider } from './platform/actionSheet';
import { device } from './platform/device';
import { scrollByMouse } from './platform/drag';
import { loadFonts } from './platform/fonts';
import { pressBySpace } from './platform/spaceKey';
import { splash } from './platform/splash';
import { screens } from './routes';
import { startStore } from './store';
import { BasicStyles } from './theme/basicStyles';
import { Metrics } from './theme/metrics';

// All of this is under way before the first drawing.
splash.keep();
scrollByMouse();
pressBySpace();
analytics.start();
const store = startStore();
const fonts = loadFonts().catch((error) => log('No fonts', error));
analytics.crashlyticsErrorHandler();

export const App = () => (
  <StrictMode>
    <Provider store={store}>
      <AboveBars>
        <ActionSheetProvider useNativeDriver={device.os !== 'web'}>
          <Window />
        </ActionSheetProvider>
      </AboveBars>
    </Provider>
  </StrictMode>
);

function Window() {
  // Without them a phone can't draw a text; a browser fetches each when it needs it.
  const [hasFonts, setFonts] = useState(device.os === 'web');
  useEffect(() => void fonts.then(() => setFonts(true)), []);
  // Whatever is drawn first, also if that is only a notice.
  useEffect(() => {
    if (hasFonts) splash.hide();
  }, [hasFonts]);
  usePhoneEvents();
  return <View style={styles.window}>{hasFonts && <AppShell screens={screens} />}</View>;
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    overflow: 'hidden',
    // The window of a browser or a tablet may be wider than any phone.
    width: Metrics.screenWidth,
    alignSelf: 'center',
    ...BasicStyles.shadow.medium,
  },
});
