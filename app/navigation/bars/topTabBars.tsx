import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import type { OpenNavigator } from '../Slides';
import { useFocus, useNavigation } from '../screen';
import { GroupTabBar } from './GroupTabBar';
import { TopTabBar } from './TopTabBar';

interface Props {
  route: OpenNavigator;
  /** Whether a list below has been scrolled. */
  isScrolled: boolean;
}

const Discover = ({ route }: Props) => (
  <TopTabBar route={route} title={trans('discover.title')} headerLeft={null} />
);

function DiscoverFriends({ route }: Props) {
  const dispatch = useDispatch();
  const find = route.index === 1 ? navigation.finderWishes : navigation.finderProducts;
  return (
    <TopTabBar
      route={route}
      title={trans('discover.title')}
      headerRight={
        <NavigationBarButton
          name="magnifier-glass"
          label={trans('finder.title')}
          size={25}
          color={Colors.white}
          onPress={() => dispatch(find())}
        />
      }
    />
  );
}

const Chats = ({ route }: Props) => <TopTabBar route={route} title={trans('chats.title')} />;

/** The running exchanges, with a way to the list of all chats. */
function ChatsV2({ route }: Props) {
  const { navigate } = useNavigation();
  const pending = useSelector(({ chat }) => chat.numPendingsV2);
  function openList() {
    analytics.trackEvent(analytics.events.chat.goToChatListV1);
    navigate(route.index === 1 ? 'WishesChats' : 'ProductsChats');
  }
  return (
    <TopTabBar
      route={route}
      title={trans('chats.processTitle')}
      headerLeft={null}
      headerRight={
        <NavigationBarButton
          name="list"
          label={trans('chats.title')}
          width={36}
          color={Colors.white}
          counter={pending}
          onPress={openList}
        />
      }
    />
  );
}

function MyProducts({ route }: Props) {
  const { navigate } = useNavigation();
  return (
    <TopTabBar
      route={route}
      ground="red"
      title={trans('myActivity.title')}
      headerRight={
        <NavigationBarButton
          name="heart"
          label={trans('myFavorites.title')}
          size={22}
          color={Colors.gray}
          onPress={() => navigate('MyFavoritesProducts')}
        />
      }
    />
  );
}

function MyFavorites({ route }: Props) {
  const { navigate } = useNavigation();
  return (
    <TopTabBar route={route} title={trans('myFavorites.title')} goBack={() => navigate('Home')} />
  );
}

/** Names the member whose lists these are as soon as one of the lists knows. */
function UserProducts({ route }: Props) {
  const [known, setKnown] = useState('...');
  const [gifts, wishes] = route.routes.map(({ params }) => params as { name?: string } | undefined);
  const name = wishes?.name || gifts?.name || known;
  if (name !== known) setKnown(name);
  return <TopTabBar route={route} ground="red" title={trans('userProducts.title', { name })} />;
}

/** Over lists that are counted in the member's summary. */
function Counted({ route, title }: Pick<Props, 'route'> & { title: string }) {
  const dispatch = useDispatch();
  useFocus(() => void dispatch(myProfile.getSummary()));
  return <TopTabBar route={route} title={title} />;
}
const Friends = ({ route }: Props) => <Counted route={route} title={trans('friends.title')} />;
const Groups = ({ route }: Props) => <Counted route={route} title={trans('groups.title')} />;

/** The header of each group of lists, by the route that shows the group. */
export const topTabBars = {
  Discover,
  DiscoverTab: Discover,
  DiscoverFriends,
  DiscoverGroupTab: GroupTabBar,
  Chats: ChatsV2,
  ChatsTab: Chats,
  ChatsTabV2: ChatsV2,
  MyProductsTab: MyProducts,
  MyFavoritesTab: MyFavorites,
  UserProductsTab: UserProducts,
  FriendsIndex: Friends,
  GroupsIndex: Groups,
};
