import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';
import { ScreenContainer } from 'react-native-screens';
import { Beneath } from '../components/dialogs/DialogLayer';
import { deviceHelpers } from '../core/device';
import { useKeyboard } from '../platform/useKeyboard';
import { type MainMenu, MainTabBar } from './bars/MainTabBar';
import { fill, type NavigatorProps, Slide } from './Slides';
import { ScreenScope } from './screen';

/** Tabs change at once: those out of sight are drawn as soon as there is time after the first. */
export function BottomTabs({ route, focused, scene }: NavigatorProps) {
  const isFirstDrawn = useDeferredValue(true, false);
  // An iPhone's keyboard lies over the bar; Android's would lift it into the middle of the screen.
  const isLifted = useKeyboard() > 0 && deviceHelpers.isAndroid;
  const [menu, setMenu] = useState<MainMenu>();
  return (
    <View style={fill}>
      <Beneath isCovered={menu !== undefined}>
        <ScreenContainer style={fill}>
          {route.routes.map((tab, i) => (
            <Slide key={tab.key} activity={i === route.index ? 2 : 0} lazy={!isFirstDrawn}>
              {scene(tab, i)}
            </Slide>
          ))}
        </ScreenContainer>
      </Beneath>
      {!isLifted && (
        <ScreenScope route={route} focused={focused}>
          <MainTabBar route={route} menu={menu} setMenu={setMenu} />
        </ScreenScope>
      )}
    </View>
  );
}
