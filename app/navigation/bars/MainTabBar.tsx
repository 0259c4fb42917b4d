import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Touchable } from '../../components/basics/Touchable';
import { inert } from '../../platform/inert';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { OpenNavigator } from '../Slides';
import { useNavigation } from '../screen';
import { MainTabAlertIcon } from './MainTabAlertIcon';
import { MainTabIcon } from './MainTabIcon';
import { MainTabMoreIcon } from './MainTabMoreIcon';
import { MainTabPublishIcon } from './MainTabPublishIcon';

/** The publishing button lies over the place of its tab. */
const icons: Record<string, (tintColor: string) => React.ReactNode> = {
  Home: (tintColor) => <MainTabIcon name="home" tintColor={tintColor} widthFixed />,
  Discover: (tintColor) => <MainTabIcon name="discover" tintColor={tintColor} widthFixed />,
  Chats: (tintColor) => (
    <MainTabAlertIcon name="chat" type="chat" tintColor={tintColor} widthFixed />
  ),
};

export type MainMenu = 'more' | 'publish';
interface Props {
  route: OpenNavigator;
  /** The menu that is open. */
  menu?: MainMenu;
  setMenu: (menu?: MainMenu) => void;
}

/** The bar under the home screen, and the menus that open from it. */
export function MainTabBar({ route: { index, routes }, menu, setMenu }: Props) {
  const dispatch = useDispatch();
  const { navigate, push, jump } = useNavigation();
  const send = (command: () => { type: string }) => () => void dispatch(command());
  const menuProps = (name: MainMenu) => ({
    isOpen: menu === name,
    setOpen: (isOpen: boolean) => setMenu(isOpen ? name : undefined),
  });
  // This one lies over the bar too.
  const isCovered = menu === 'publish';
  return (
    <>
      <Box {...inert(isCovered)} style={styles.bar}>
        <Box role="tablist" types="row" style={styles.tabs}>
          {routes.map(({ key, routeName }, i) => {
            const icon = icons[routeName];
            if (!icon) return <Box key={key} style={styles.tab} />;
            return (
              <Touchable
                key={key}
                role="tab"
                aria-selected={i === index}
                onPress={() => jump(key)}
                style={styles.tab}
              >
                {icon(i === index ? Colors.red : Colors.darkgray)}
              </Touchable>
            );
          })}
        </Box>
      </Box>
      <MainTabMoreIcon
        {...menuProps('more')}
        isCovered={isCovered}
        getSummary={send(myProfile.getSummary)}
        profile={send(navigation.myProfile)}
        favorites={send(navigation.myFavorites)}
        friends={send(navigation.myFriends)}
        groups={send(navigation.myGroups)}
        donation={() => navigate('Donations')}
        notifications={() => push('SettingsNotifications')}
        help={send(navigation.menuMore)}
      />
      <MainTabPublishIcon
        {...menuProps('publish')}
        onPublishProductPress={send(navigation.publishProduct)}
        onPublishWishPress={() => navigate('PublishWishIndex')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50 + Metrics.notchPadding,
    borderTopWidth: 1,
    borderTopColor: Colors.gray,
    backgroundColor: Colors.tabBarBackground,
  },
  // The last fifth is for the menu.
  tabs: { width: (Metrics.screenWidth / 5) * 4 },
  // The rest is the border's.
  tab: { flex: 1, height: 49 },
});
