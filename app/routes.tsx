import { lazy } from './navigation/lazy';
import type { Screens } from './navigation/Navigator';

const activity = lazy(() => import('./screens/profile/ActivityScreen'));
const chatList = lazy(() => import('./screens/chats/ChatListScreen'));
const favorites = lazy(() => import('./screens/profile/FavoritesScreen'));
const disabledZone = lazy(() => import('./screens/firstSteps/MyAddressDisabledZoneScreen'));
const earlier = lazy(() => import('./screens/signIn/EarlierScreen'));
const editAddress = lazy(() => import('./screens/editProfile/EditProfileAddressScreen'));
const editField = lazy(() => import('./screens/editProfile/EditFieldScreen'));
const friends = lazy(() => import('./screens/friends/FriendsScreen'));
const friendsItems = lazy(() => import('./screens/finding/FriendsItemsScreen'));
const friendsSuggestions = lazy(() => import('./screens/friends/FriendsSuggestionsScreen'));
const groupFeed = lazy(() => import('./screens/finding/GroupFeedScreen'));
const groupList = lazy(() => import('./screens/groups/GroupListScreen'));
const myAddress = lazy(() => import('./screens/firstSteps/MyAddressScreen'));
const publish = lazy(() => import('./screens/publishing/PublishScreen'));
const handshakes = lazy(() => import('./screens/handshakes/HandshakesScreen'));
const invite = lazy(() => import('./screens/menu/InviteScreen'));
const history = lazy(() => import('./screens/handshakes/HistoryScreen'));
const results = lazy(() => import('./screens/finding/ResultsScreen'));
const verifyCode = lazy(() => import('./screens/signIn/VerifyCodeScreen'));

/** The screen of each route, fetched when it is first needed. */
export const screens: Required<Screens> = {
  // Sign-in
  PreWelcome: lazy(() => import('./screens/signIn/PreWelcomeScreen')),
  Walkthrough: lazy(() => import('./screens/signIn/WalkthroughScreen')),
  Welcome: lazy(() => import('./screens/signIn/WelcomeScreen')),
  Continue: lazy(() => import('./screens/signIn/ContinueScreen')),
  Login: earlier,
  Signup: earlier,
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

  // First steps
  PostWelcome: lazy(() => import('./screens/firstSteps/PostWelcomeScreen')),
  IntroduceInvitationCode: lazy(() => import('./screens/firstSteps/IntroduceInvitationCodeScreen')),
  IntroduceInvitation: lazy(() => import('./screens/firstSteps/IntroduceInvitationScreen')),
  InitialPoint: lazy(() => import('./screens/firstSteps/InitialPointScreen')),
  SelectAddress: editAddress,
  WizardUpdateAddress: myAddress,
  WizardUpdateAddressDisabledZone: disabledZone,
  MyAddress: myAddress,
  MyAddressDisabledZone: disabledZone,
  PioneerChecklist: lazy(() => import('./screens/firstSteps/PioneerChecklistScreen')),

  // Home and menus
  HomeIndex: lazy(() => import('./screens/home/HomeScreen')),
  MenuIndex: lazy(() => import('./screens/menu/MenuScreen')),
  MenuMore: lazy(() => import('./screens/menu/MenuMoreScreen')),
  MenuDev: lazy(() => import('./screens/menu/MenuDevScreen')),
  AddressRequestExample: lazy(() => import('./screens/menu/AddressRequestExampleScreen')),
  SettingsNotifications: lazy(() => import('./screens/menu/SettingsNotificationsScreen')),
  DeleteAccount: lazy(() => import('./screens/menu/DeleteAccountScreen')),
  Invite: invite,
  InviteSignup: invite,

  // Pages of the service
  Legal: lazy(() => import('./screens/system/LegalScreen')),
  NoConnectionFound: lazy(() => import('./screens/system/NoConnectionFoundScreen')),
  SystemUpdateApp: lazy(() => import('./screens/system/SystemUpdateAppScreen')),
  Webview: lazy(() => import('./screens/system/WebviewScreen')),
  Promotion: lazy(() => import('./screens/system/PromotionScreen')),
  InputTextOnNewScreen: lazy(() => import('./screens/system/InputTextScreen')),

  // The wizard and the introduction
  WizardUsername: lazy(() => import('./screens/wizard/WizardUsernameScreen')),
  WizardAvatar: lazy(() => import('./screens/wizard/WizardAvatarScreen')),
  WizardMotivation: lazy(() => import('./screens/wizard/WizardMotivationScreen')),
  WizardTutorial: lazy(() => import('./screens/wizard/WizardTutorialScreen')),
  WizardInterests: lazy(() => import('./screens/wizard/WizardInterestsScreen')),
  WizardInterest: lazy(() => import('./screens/wizard/WizardInterestScreen')),
  WizardSuccess: lazy(() => import('./screens/wizard/WizardSuccessScreen')),
  WizardInviteSuccess: lazy(() => import('./screens/wizard/WizardInviteSuccessScreen')),
  Prelanding: lazy(() => import('./screens/wizard/PrelandingScreen')),
  Video: lazy(() => import('./screens/wizard/VideoScreen')),

  // Gifts and requests
  Product: lazy(() => import('./screens/item/ProductScreen')),
  Wish: lazy(() => import('./screens/item/WishScreen')),
  Bid: lazy(() => import('./screens/requests/BidScreen')),
  RequestProduct: lazy(() => import('./screens/requests/RequestProductScreen')),
  RequestPreview: lazy(() => import('./screens/requests/RequestPreviewScreen')),
  RequestList: lazy(() => import('./screens/requests/RequestListScreen')),
  Request: lazy(() => import('./screens/requests/RequestScreen')),
  Shortcuts: lazy(() => import('./screens/requests/ShortcutsScreen')),
  RequestReject: lazy(() => import('./screens/requests/RequestRejectScreen')),

  // Offers for wishes
  OfferFromMyList: lazy(() => import('./screens/offers/OfferFromMyListScreen')),
  OfferProduct: lazy(() => import('./screens/offers/OfferProductScreen')),
  OfferPreview: lazy(() => import('./screens/offers/OfferPreviewScreen')),
  OffersList: lazy(() => import('./screens/offers/OffersListScreen')),
  Offer: lazy(() => import('./screens/offers/OfferScreen')),

  // Chats
  Chat: lazy(() => import('./screens/chats/ChatScreen')),
  ProductsChats: chatList,
  WishesChats: chatList,
  ProductsChatsV2: chatList,
  WishesChatsV2: chatList,

  // Payment and shipping
  Payment: lazy(() => import('./screens/payment/PaymentScreen')),
  ShippingInfo: lazy(() => import('./screens/payment/ShippingInfoScreen')),
  ShippingRequest: lazy(() => import('./screens/payment/ShippingRequestScreen')),

  // Finding
  DiscoverProducts: lazy(() => import('./screens/finding/DiscoverProductsScreen')),
  DiscoverWishes: lazy(() => import('./screens/finding/DiscoverWishesScreen')),
  Finder: lazy(() => import('./screens/finding/FinderScreen')),
  FinderCategory: lazy(() => import('./screens/finding/FinderCategoryScreen')),
  FinderMap: lazy(() => import('./screens/finding/FinderMapScreen')),
  FinderFilters: lazy(() => import('./screens/finding/FinderFiltersScreen')),
  Results: results,
  WishesResults: results,
  FriendsProducts: friendsItems,
  FriendsWishes: friendsItems,
  DiscoverGroupGifts: groupFeed,
  DiscoverGroupWishes: groupFeed,
  DiscoverFriendsGifts: groupFeed,
  DiscoverFriendsWishes: groupFeed,

  // Publishing
  PublishProductIndex: publish,
  PublishWishIndex: publish,
  WizardPublish: lazy(() => import('./screens/publishing/WizardPublishScreen')),
  WizardPublishProduct: lazy(() => import('./screens/publishing/WizardPublishProductScreen')),
  WizardPublishSkip: lazy(() => import('./screens/publishing/WizardPublishSkipScreen')),
  WizardPublishProductFirst: lazy(
    () => import('./screens/publishing/WizardPublishProductFirstScreen'),
  ),
  WizardPublishProductSuccess: lazy(
    () => import('./screens/publishing/WizardPublishProductSuccessScreen'),
  ),
  WizardPublishWishFirst: lazy(() => import('./screens/publishing/WizardPublishWishFirstScreen')),
  WizardPublishWishSuccess: lazy(
    () => import('./screens/publishing/WizardPublishWishSuccessScreen'),
  ),
  PublishLocation: lazy(() => import('./screens/publishing/PublishLocationScreen')),
  PublishFake: lazy(() => import('./screens/publishing/PublishFakeScreen')),

  // Members
  Profile: lazy(() => import('./screens/profile/ProfileScreen')),
  ProfileHandshakes: history,
  ProfileRatings: history,
  ProfileThanks: history,
  ProfileReports: lazy(() => import('./screens/handshakes/ReportsScreen')),
  WhatIsReports: lazy(() => import('./screens/handshakes/WhatIsReportsScreen')),
  ProfileRatingAndThanks: lazy(() => import('./screens/handshakes/RatingAndThanksScreen')),
  Handshake: handshakes,
  Handshakes: handshakes,
  MyFavoritesProducts: favorites,
  MyFavoritesWishes: favorites,
  MyProducts: activity,
  MyWishes: activity,
  UserProductsGivelist: activity,
  UserProductsWishlist: activity,
  GivePoints: lazy(() => import('./screens/profile/GivePointsScreen')),
  ReportProblem: lazy(() => import('./screens/profile/ReportProblemScreen')),
  ProfessionalInfo: lazy(() => import('./screens/profile/ProfessionalInfoScreen')),

  // The own profile
  MyProfile: lazy(() => import('./screens/editProfile/MyProfileScreen')),
  EditProfile: lazy(() => import('./screens/editProfile/EditProfileScreen')),
  EditProfileName: editField,
  EditProfileUsername: editField,
  EditProfileBio: editField,
  EditProfileEmail: editField,
  EditProfilePassword: lazy(() => import('./screens/editProfile/EditProfilePasswordScreen')),
  EditProfileAddress: editAddress,

  // Friends
  Friends: friends,
  UserFriends: friends,
  FriendsSuggestions: friendsSuggestions,
  UserFriendsSuggestions: friendsSuggestions,
  FriendRequests: lazy(() => import('./screens/friends/FriendRequestsScreen')),
  FriendsCommon: lazy(() => import('./screens/friends/FriendsCommonScreen')),
  FriendsFacebook: lazy(() => import('./screens/friends/FriendsFacebookScreen')),
  FriendsWelcome: lazy(() => import('./screens/friends/FriendsWelcomeScreen')),

  // Groups
  MyGroups: groupList,
  GroupFinder: groupList,
  CreateGroup: lazy(() => import('./screens/groups/CreateGroupScreen')),
  Group: lazy(() => import('./screens/groups/GroupScreen')),
  Members: lazy(() => import('./screens/groups/MembersScreen')),
  GroupsWelcome: lazy(() => import('./screens/groups/GroupsWelcomeScreen')),

  // Karma and keys
  Levels: lazy(() => import('./screens/karma/LevelsScreen')),
  WhatIsKarma: lazy(() => import('./screens/karma/WhatIsKarmaScreen')),
  Thanks: lazy(() => import('./screens/karma/ThanksScreen')),
  Trophies: lazy(() => import('./screens/karma/TrophiesScreen')),
  PromoGenerosity: lazy(() => import('./screens/karma/PromoGenerosityScreen')),
  Ranking: lazy(() => import('./screens/karma/RankingScreen')),
  MyPoints: lazy(() => import('./screens/keys/MyPointsScreen')),
  WhatIsPoints: lazy(() => import('./screens/keys/WhatIsPointsScreen')),
  GetPoints: lazy(() => import('./screens/keys/GetPointsScreen')),
  KeyPacks: lazy(() => import('./screens/keys/KeyPacksScreen')),
  Donations: lazy(() => import('./screens/keys/DonationsScreen')),

  // Rating
  RateUser: lazy(() => import('./screens/rating/RateUserScreen')),
  RateReason: lazy(() => import('./screens/rating/RateReasonScreen')),
  RateCondition: lazy(() => import('./screens/rating/RateConditionScreen')),
  RateThanks: lazy(() => import('./screens/rating/RateThanksScreen')),
  RateWhyNotThanks: lazy(() => import('./screens/rating/RateWhyNotThanksScreen')),
  RateSuccess: lazy(() => import('./screens/rating/RateSuccessScreen')),
  RateResult: lazy(() => import('./screens/rating/RateResultScreen')),
};
