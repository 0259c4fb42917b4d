import { lazy } from './navigation/lazy';
import type { Screens } from './navigation/Navigator';

const chatList = lazy(() => import('./screens/chats/ChatListScreen'));
const friends = lazy(() => import('./screens/friends/FriendsScreen'));
const verifyCode = lazy(() => import('./screens/signIn/VerifyCodeScreen'));

/**
 * The screen of each route, fetched when it is first needed:
 * `Finder: lazy(() => import('./screens/marketplace/FinderScreen'))`, with `lazy` of `navigation`.
 * A route that isn't here yet shows its name.
 */
export const screens: Screens = {
  // Sign-in
  PreWelcome: lazy(() => import('./screens/signIn/PreWelcomeScreen')),
  Walkthrough: lazy(() => import('./screens/signIn/WalkthroughScreen')),
  Welcome: lazy(() => import('./screens/signIn/WelcomeScreen')),
  Continue: lazy(() => import('./screens/signIn/ContinueScreen')),
  ForceLogin: lazy(() => import('./screens/signIn/ForceLoginScreen')),
  IntroduceEmail: lazy(() => import('./screens/signIn/IntroduceEmailScreen')),
  LoginEmail: lazy(() => import('./screens/signIn/LoginEmailScreen')),
  RecoverPassword: lazy(() => import('./screens/signIn/RecoverPasswordScreen')),
  SignupEmail: lazy(() => import('./screens/signIn/SignupEmailScreen')),
  SignupSocialConfirmation: lazy(() => import('./screens/signIn/SignupSocialConfirmationScreen')),
  EmailRequest: lazy(() => import('./screens/signIn/EmailRequestScreen')),
  SignupSuccess: lazy(() => import('./screens/signIn/SignupSuccessScreen')),
  VerifyEmail: verifyCode,
  VerifyCode: verifyCode,

  // Home and menus
  HomeIndex: lazy(() => import('./screens/home/HomeScreen')),
  MenuIndex: lazy(() => import('./screens/menu/MenuScreen')),
  MenuMore: lazy(() => import('./screens/menu/MenuMoreScreen')),
  MenuDev: lazy(() => import('./screens/menu/MenuDevScreen')),

  // Pages of the service
  Legal: lazy(() => import('./screens/system/LegalScreen')),
  NoConnectionFound: lazy(() => import('./screens/system/NoConnectionFoundScreen')),
  SystemUpdateApp: lazy(() => import('./screens/system/SystemUpdateAppScreen')),
  Webview: lazy(() => import('./screens/system/WebviewScreen')),

  // Gifts and requests
  Product: lazy(() => import('./screens/item/ProductScreen')),
  RequestProduct: lazy(() => import('./screens/requests/RequestProductScreen')),
  RequestPreview: lazy(() => import('./screens/requests/RequestPreviewScreen')),
  RequestList: lazy(() => import('./screens/requests/RequestListScreen')),
  Request: lazy(() => import('./screens/requests/RequestScreen')),
  RequestReject: lazy(() => import('./screens/requests/RequestRejectScreen')),

  // Chats
  Chat: lazy(() => import('./screens/chats/ChatScreen')),
  ProductsChats: chatList,
  WishesChats: chatList,
  ProductsChatsV2: chatList,
  WishesChatsV2: chatList,

  // Finding
  DiscoverProducts: lazy(() => import('./screens/finding/DiscoverProductsScreen')),
  DiscoverWishes: lazy(() => import('./screens/finding/DiscoverWishesScreen')),
  FinderFilters: lazy(() => import('./screens/finding/FinderFiltersScreen')),

  // Friends
  Friends: friends,
  UserFriends: friends,

  // Rating
  RateUser: lazy(() => import('./screens/rating/RateUserScreen')),
  RateReason: lazy(() => import('./screens/rating/RateReasonScreen')),
  RateCondition: lazy(() => import('./screens/rating/RateConditionScreen')),
  RateThanks: lazy(() => import('./screens/rating/RateThanksScreen')),
  RateWhyNotThanks: lazy(() => import('./screens/rating/RateWhyNotThanksScreen')),
  RateSuccess: lazy(() => import('./screens/rating/RateSuccessScreen')),
  RateResult: lazy(() => import('./screens/rating/RateResultScreen')),
};
