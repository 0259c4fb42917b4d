import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { Touchable } from '../../components/basics/Touchable';
import type { RouteName } from '../../core/navigator/tree';
import { type TextKey, trans } from '../../core/texts/trans';
import type { RootState } from '../../state/root';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { OpenNavigator } from '../Slides';
import { useNavigation } from '../screen';
import { IconTopTabLabel } from './IconTopTabLabel';
import { NavigationBar } from './NavigationBar';
import { TopTabLabel } from './TopTabLabel';

type Select = (state: RootState) => unknown;
interface Tab {
  icon?: IconName;
  iconColor?: string;
  /** Stands after the text. */
  counter?: Select;
  /** Stands in a badge. */
  news?: Select;
}
/** Before its list has been counted, a zero tells nothing. */
const known = (counter?: Select) => counter && ((state: RootState) => counter(state) || undefined);
const tabWith =
  (icon: IconName) =>
  (counter?: Select, news?: Select): Tab => ({ icon, counter: known(counter), news });
const gifts = tabWith('gift');
const wishes = tabWith('wish');
const othersGifts = { ...gifts(), iconColor: Colors.orange };
const othersWishes = { ...wishes(), iconColor: Colors.pink };

/** Until the summary is there its zeros tell nothing: Yorbel itself has groups. */
const counted =
  (name: 'friends' | 'groups'): Select =>
  ({ myProfile: { profile, summary } }) =>
    profile !== null && summary?.yorbelGroupsCount > 0 && summary[name];

/** What stands beside the names of tabs. */
const tabs: { [Name in RouteName]?: Tab } = {
  DiscoverProducts: gifts(),
  DiscoverWishes: wishes(),
  DiscoverFriendsGifts: othersGifts,
  DiscoverFriendsWishes: othersWishes,
  DiscoverGroupGifts: othersGifts,
  Members: { icon: 'face', iconColor: Colors.red },
  DiscoverGroupWishes: othersWishes,
  MyProducts: gifts(({ myProducts }) => myProducts.productsCount),
  MyWishes: wishes(({ myWishes }) => myWishes.wishesCount),
  MyFavoritesProducts: gifts(({ myFavorites }) => myFavorites.productsCount),
  MyFavoritesWishes: wishes(({ myFavorites }) => myFavorites.wishesCount),
  ProductsChats: gifts(
    ({ chat }) => chat.numGiftActive,
    ({ chat }) => chat.numGiftPendings,
  ),
  WishesChats: wishes(
    ({ chat }) => chat.numWishActive,
    ({ chat }) => chat.numWishPendings,
  ),
  ProductsChatsV2: gifts(
    ({ chat }) => chat.numGiftActiveV2,
    ({ chat }) => chat.numGiftPendingsV2,
  ),
  WishesChatsV2: wishes(
    ({ chat }) => chat.numWishActiveV2,
    ({ chat }) => chat.numWishPendingsV2,
  ),
  Friends: { counter: counted('friends') },
  MyGroups: { counter: counted('groups') },
};

interface Props extends ComponentProps<typeof NavigationBar> {
  route: OpenNavigator;
  /** Whether the tabs lie on the red of the header, or on a white or grey ground below it. */
  ground?: 'red' | 'white' | 'grey';
  /** Stands between the header and the tabs. */
  children?: ReactNode;
}

/** The header over a group of lists: a red bar, and the tabs that change between them. */
export function TopTabBar({ route, ground = 'white', children, ...bar }: Props) {
  const { back } = useNavigation();
  return (
    <Box types="white shadow zIndex10">
      <NavigationBar navigationColor="red" goBack={back} {...bar} />
      {children}
      {ground === 'red' ? (
        <LinearGradient types="horizontal">
          <Tabs route={route} ground={ground} />
          <Box style={styles.separator} />
        </LinearGradient>
      ) : (
        <Tabs route={route} ground={ground} />
      )}
    </Box>
  );
}

function Tabs({ route: { index, routes }, ground }: Required<Pick<Props, 'route' | 'ground'>>) {
  const { jump } = useNavigation();
  const isGrey = ground === 'grey';
  return (
    <Box role="tablist" types="row align-stretch" style={isGrey && styles.grey}>
      {routes.map(({ key, routeName }, i) => {
        const focused = i === index;
        const label = trans(`navigationTabs.${routeName}` as TextKey);
        const tab = tabs[routeName as RouteName];
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={focused}
            onPress={() => jump(key)}
            style={styles.tab}
          >
            {ground === 'red' ? (
              <IconTopTabLabel
                {...tab}
                withNavBar
                label={label}
                tintColor={Colors.white}
                focused={focused}
              />
            ) : (
              <TopTabLabel
                {...tab}
                label={label}
                textStyle={isGrey && styles.greyText}
                tintColor={focused ? Colors.black : isGrey ? Colors.darkergray : Colors.darkgray}
                inactiveIconColor={isGrey ? Colors.darkergray : undefined}
                focused={focused}
              />
            )}
          </Touchable>
        );
      })}
      <Line index={index} count={routes.length} style={ground === 'red' && styles.lineOnRed} />
    </Box>
  );
}

type LineProps = { index: number; count: number; style: StyleProp<ViewStyle> };

/** Marks the tab that shows. */
function Line({ index, count, style }: LineProps) {
  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const motion = Animated.timing(position, { toValue: index, duration: 200, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [position, index]);
  const width = Metrics.screenWidth / count;
  const translateX = Animated.multiply(position, width);
  return <Animated.View style={[styles.line, { width, transform: [{ translateX }] }, style]} />;
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  grey: { backgroundColor: '#F1F2F5' },
  greyText: { fontSize: Metrics.scale.horizontal(15) },
  line: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 5,
    backgroundColor: Colors.red,
    // A touch there is for the tab.
    pointerEvents: 'none',
  },
  // White at the very edge would be lost in the white below.
  lineOnRed: { bottom: 8, backgroundColor: Colors.white },
  separator: {
    position: 'absolute',
    left: Metrics.screenWidth / 2 - 1,
    bottom: 12,
    width: 1,
    height: 25,
    backgroundColor: Colors.white,
  },
});
