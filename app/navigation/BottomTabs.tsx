import { View } from 'react-native';
import { ScreenContainer } from 'react-native-screens';
import { MainTabBar } from './bars/MainTabBar';
import { fill, type NavigatorProps, Slide } from './Slides';
import { ScreenScope } from './screen';

/** All tabs are drawn from the start and change at once. */
export function BottomTabs({ route, focused, scene }: NavigatorProps) {
  return (
    <View style={fill}>
      <ScreenContainer style={fill}>
        {route.routes.map((tab, i) => (
          <Slide key={tab.key} activity={i === route.index ? 2 : 0}>
            {scene(tab, i)}
          </Slide>
        ))}
      </ScreenContainer>
      <ScreenScope route={route} focused={focused}>
        <MainTabBar route={route} />
      </ScreenScope>
    </View>
  );
}
