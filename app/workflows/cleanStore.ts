import global from '../core/global';
import address from '../state/address';
import auth from '../state/auth';
import categories from '../state/categories';
import chat from '../state/chat';
import conditions from '../state/conditions';
import friends from '../state/friends';
import friendsCommon from '../state/friendsCommon';
import friendsProducts from '../state/friendsProducts';
import friendsRequests from '../state/friendsRequests';
import friendsSuggestions from '../state/friendsSuggestions';
import group from '../state/group';
import groups from '../state/groups';
import handshakes from '../state/handshakes';
import handshakesHistory from '../state/handshakesHistory';
import home from '../state/home';
import myFavorites from '../state/myFavorites';
import myProducts from '../state/myProducts';
import myProfile from '../state/myProfile';
import myWishes from '../state/myWishes';
import navigation from '../state/navigation';
import notification from '../state/notification';
import payments from '../state/payments';
import points from '../state/points';
import products from '../state/products';
import profile from '../state/profile';
import profileItems from '../state/profileItems';
import promotion from '../state/promotion';
import publish from '../state/publish';
import ranking from '../state/ranking';
import rate from '../state/rate';
import requests from '../state/requests';
import requestsV2 from '../state/requestsV2';
import search from '../state/search';
import searchFriends from '../state/searchFriends';
import searchProducts from '../state/searchProducts';
import searchWishes from '../state/searchWishes';
import settings from '../state/settings';
import shortcuts from '../state/shortcuts';
import tutorials from '../state/tutorials';
import userProducts from '../state/userProducts';
import wishes from '../state/wishes';
import wizard from '../state/wizard';
import writing from '../state/writing';
import type { Steps } from './shared/steps';

const slicesOfMember = [
  address,
  auth,
  categories,
  conditions,
  chat,
  friends,
  friendsCommon,
  friendsProducts,
  friendsRequests,
  friendsSuggestions,
  group,
  groups,
  handshakes,
  handshakesHistory,
  home, // and `discover`
  myProfile,
  myFavorites,
  myProducts,
  myWishes,
  notification,
  payments,
  points,
  products,
  profile,
  profileItems,
  promotion,
  ranking,
  rate,
  requests,
  requestsV2,
  search,
  searchFriends,
  settings,
  shortcuts,
  tutorials,
  userProducts,
  wishes,
  wizard,
  writing,
];
/** Forgets the member, and with it where the last searches looked. */
export function cleanStore({ dispatch }: Pick<Steps, 'dispatch'>) {
  for (const slice of slicesOfMember) dispatch(slice.clean());
  dispatch(publish.cleanAll());
  dispatch(searchProducts.cleanDeep());
  dispatch(searchWishes.cleanDeep());
  // The next member must not answer what this one was asked, nor end what this one began.
  dispatch(global.cleanModalRequest());
  dispatch(navigation.setNextAction(null));
}
