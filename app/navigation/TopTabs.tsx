import { useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { jump } from '../core/navigator/navigator';
import { topTabBars } from './bars/topTabBars';
import { fill, type NavigatorProps, Slides } from './Slides';
import { ScreenScope, ScrollContext } from './screen';

/** Groups whose lists are all drawn from the start and change only by their tabs. */
const still = ['Discover', 'DiscoverTab', 'FriendsIndex', 'GroupsIndex'];

/** Related lists side by side, under a header of their own. */
export function TopTabs({ route, focused, scene }: NavigatorProps) {
  const dispatch = useDispatch();
  const [isScrolled, setScrolled] = useState(false);
  function scroll(offset: number) {
    if (offset <= 0 || isScrolled) return;
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'linear', 'scaleXY'));
    setScrolled(true);
  }
  const Bar = topTabBars[route.routeName as keyof typeof topTabBars];
  const isStill = still.includes(route.routeName);
  return (
    <View style={fill}>
      <ScreenScope route={route} focused={focused}>
        <Bar route={route} isScrolled={isScrolled} />
      </ScreenScope>
      <ScrollContext value={scroll}>
        <Slides
          state={route}
          scene={scene}
          yields
          lazy={!isStill}
          // The left edge belongs to the swipe that goes back.
          swipe={{ enabled: !isStill, hitSlop: { left: -30 }, activeOffsetX: [-10, 10] }}
          onSwipe={({ key }) => dispatch(jump(key))}
        />
      </ScrollContext>
    </View>
  );
}
