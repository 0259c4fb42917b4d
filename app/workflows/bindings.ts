import { accountWorkers } from './account';
import { addressWorkers } from './address';
import { authWorkers } from './auth';
import { badgesWorkers } from './badges';
import { categoriesWorkers } from './categories';
import { chatWorkers } from './chat';
import { conditionsWorkers } from './conditions';
import { deviceWorkers } from './devices';
import { discoverWorkers } from './discover';
import { eventsWorkers } from './events';
import { flagsWorkers } from './flags';
import { friendsWorkers } from './friends';
import { friendsCommonWorkers } from './friendsCommon';
import { friendsProductsWorkers } from './friendsProducts';
import { friendsRequestsWorkers } from './friendsRequests';
import { friendsSuggestionsWorkers } from './friendsSuggestions';
import { groupWorkers } from './group';
import { groupsWorkers } from './groups';
import { handshakesWorkers } from './handshakes';
import { handshakesHistoryWorkers } from './handshakesHistory';
import { homeWorkers } from './home';
import { invitationCodeWorkers } from './invitationCode';
import { linksWorkers } from './links';
import { myFavoritesWorkers } from './myFavorites';
import { myProductsWorkers } from './myProducts';
import { myProfileWorkers } from './myProfile';
import { myWishesWorkers } from './myWishes';
import { navigationWorkers } from './navigation';
import { notificationWorkers } from './notification';
import { paymentsWorkers } from './payments';
import { pointsWorkers } from './points';
import { productsWorkers } from './products';
import { profileWorkers } from './profile';
import { profileItemsWorkers } from './profileItems';
import { promotionWorkers } from './promotion';
import { publishWorkers } from './publish';
import { purchasesWorkers } from './purchases';
import { rankingWorkers } from './ranking';
import { rateWorkers } from './rate';
import { requestsWorkers } from './requests';
import { requestsV2Workers } from './requestsV2';
import { searchFriendsWorkers } from './searchFriends';
import { searchProductsWorkers } from './searchProducts';
import { searchWishesWorkers } from './searchWishes';
import { settingsWorkers } from './settings';
import { shortcutsWorkers } from './shortcuts';
import { signOutWorkers } from './signOut';
import { systemWorkers } from './system';
import { userProductsWorkers } from './userProducts';
import { wishesWorkers } from './wishes';
import { wizardWorkers } from './wizard';

export const bindings = [
  accountWorkers,
  addressWorkers,
  authWorkers,
  badgesWorkers,
  categoriesWorkers,
  chatWorkers,
  conditionsWorkers,
  deviceWorkers,
  discoverWorkers,
  eventsWorkers,
  flagsWorkers,
  friendsWorkers,
  friendsCommonWorkers,
  friendsProductsWorkers,
  friendsRequestsWorkers,
  friendsSuggestionsWorkers,
  groupWorkers,
  groupsWorkers,
  handshakesWorkers,
  handshakesHistoryWorkers,
  homeWorkers,
  invitationCodeWorkers,
  linksWorkers,
  myFavoritesWorkers,
  myProductsWorkers,
  myProfileWorkers,
  myWishesWorkers,
  navigationWorkers,
  notificationWorkers,
  paymentsWorkers,
  pointsWorkers,
  productsWorkers,
  profileWorkers,
  profileItemsWorkers,
  promotionWorkers,
  publishWorkers,
  purchasesWorkers,
  rankingWorkers,
  rateWorkers,
  requestsWorkers,
  requestsV2Workers,
  searchFriendsWorkers,
  searchProductsWorkers,
  searchWishesWorkers,
  settingsWorkers,
  shortcutsWorkers,
  signOutWorkers,
  systemWorkers,
  userProductsWorkers,
  wishesWorkers,
  wizardWorkers,
].flat();
