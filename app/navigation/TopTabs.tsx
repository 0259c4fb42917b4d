import { View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useDispatch } from 'react-redux';
import { jump } from '../core/navigator/navigator';
import { ScreenScope } from './screen';
import { fill, type NavigatorProps, Slides } from './Slides';

/** Groups whose lists are all drawn from the start and change only by the bar. */
const still = ['Discover', 'DiscoverTab', 'FriendsIndex', 'GroupsIndex'];

/** Related lists side by side, under a header of their own. */
export function TopTabs({ route, focused, scene }: NavigatorProps) {
  const dispatch = useDispatch();
  const isStill = still.includes(route.routeName);
  return (
    <View style={fill}>
      <ScreenScope route={route} focused={focused}>
      </ScreenScope>
      <Slides
        state={route}
        scene={scene}
        yields
        lazy={!isStill}
        // The left edge belongs to the swipe that goes back.
        swipe={Gesture.Pan().enabled(!isStill).hitSlop({ left: -30 }).activeOffsetX([-10, 10])}
        onSwipe={({ key }) => dispatch(jump(key))}
      />
    </View>
  );
}
