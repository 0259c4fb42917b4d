import { type ReactNode, StrictMode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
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
import { drawWhileScrolling } from './platform/idle';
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
drawWhileScrolling();
analytics.start();
const store = startStore();
const fonts = loadFonts().catch((error) => log('No fonts', error));
analytics.crashlyticsErrorHandler();

export const App = () => (
  <StrictMode>
    <Provider store={store}>
      <AboveBars>
        <ActionSheetProvider>
          <Column>
            <Contents />
          </Column>
        </ActionSheetProvider>
      </AboveBars>
    </Provider>
  </StrictMode>
);

/**
 * As wide as the window in which the application started, since all sizes are made for that one. A
 * phone that is folded later has a narrower window: there the same column is drawn smaller.
 */
function Column({ children }: { children: ReactNode }) {
  const scale = useWindowDimensions().width / Metrics.screenWidth;
  const size: ViewStyle =
    scale < 1 ? { height: `${100 / scale}%`, transform: [{ scale }] } : { flex: 1 };
  return <View style={[styles.column, size]}>{children}</View>;
}

function Contents() {
  // Without them a phone can't draw a text; a browser fetches each when it needs it.
  const [hasFonts, setFonts] = useState(device.os === 'web');
  useEffect(() => void fonts.then(() => setFonts(true)), []);
  // Whatever is drawn first, also if that is only a notice.
  useEffect(() => {
    if (hasFonts) splash.hide();
  }, [hasFonts]);
  usePhoneEvents();
  return hasFonts && <AppShell screens={screens} />;
}

const styles = StyleSheet.create({
  column: {
    overflow: 'hidden',
    // The window of a browser or a tablet may be wider than any phone.
    width: Metrics.screenWidth,
    alignSelf: 'center',
    transformOrigin: 'top',
    ...BasicStyles.shadow.medium,
  },
});
