import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { jump } from '../core/navigator/navigator';
import { fill, type NavigatorProps, Slides } from './Slides';
import { ScreenScope } from './screen';
import { TempBar } from './TempBar';

/** Groups whose lists are all drawn from the start and change only by the bar. */
const still = ['Discover', 'DiscoverTab', 'FriendsIndex', 'GroupsIndex'];

/** Related lists side by side, under a header of their own. */
export function TopTabs({ route, focused, scene }: NavigatorProps) {
  const dispatch = useDispatch();
  const isStill = still.includes(route.routeName);
  return (
    <View style={fill}>
      <ScreenScope route={route} focused={focused}>
        <TempBar route={route} />
      </ScreenScope>
      <Slides
        state={route}
        scene={scene}
        yields
        lazy={!isStill}
        // The left edge belongs to the swipe that goes back.
        swipe={{ enabled: !isStill, hitSlop: { left: -30 }, activeOffsetX: [-10, 10] }}
        onSwipe={({ key }) => dispatch(jump(key))}
      />
    </View>
  );
}
