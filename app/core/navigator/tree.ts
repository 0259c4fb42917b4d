import type { Navigator } from './router';

function screens<Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, 'screen'])) as Record<Name, 'screen'>;
}
/** Related lists side by side. */
const group = <Name extends string>(...names: Name[]) => ({
  kind: 'topTabs' as const,
  routes: screens(...names),
});
const discover = group('DiscoverProducts', 'DiscoverWishes');
const chats = group('ProductsChatsV2', 'WishesChatsV2');

const onboarding = screens(
  'PreWelcome',
  'Continue',
  'IntroduceEmail',
  'Login',
  'LoginEmail',
  'RecoverPassword',
  'Signup',
  'SignupEmail',
  'SignupSocialConfirmation',
  'EmailRequest',
  'VerifyEmail',
  'SelectAddress',
  'SignupSuccess',
  'IntroduceInvitationCode',
  'InitialPoint',
  'Walkthrough',
  'PostWelcome',
  'Welcome',
  'IntroduceInvitation',
  'ForceLogin',
  'Webview',
  'InviteSignup',
);

const mainTabs = {
  kind: 'bottomTabs' as const,
  routes: {
    Home: {
      kind: 'stack' as const,
      routes: screens('HomeIndex', 'MenuIndex', 'MenuDev', 'MenuMore'),
    },
    Discover: discover,
    Publish: { kind: 'stack' as const, routes: screens('PublishFake') },
    Chats: chats,
  },
};

/** What a new member is asked and shown, one step after the other. */
const wizard = screens(
  'WizardUpdateAddress',
  'WizardUpdateAddressDisabledZone',
  'WizardAvatar',
  'WizardUsername',
  'WizardSuccess',
  'WizardInviteSuccess',
  'WizardMotivation',
  'WizardPublish',
  'WizardPublishProduct',
  'WizardPublishProductFirst',
  'WizardPublishProductSuccess',
  'WizardPublishWishFirst',
  'WizardPublishWishSuccess',
  'WizardPublishSkip',
  'WizardTutorial',
  'WizardInterests',
  'WizardInterest',
);

const main = {
  MainTab: mainTabs,
  ...wizard,

  // Finding and publishing
  DiscoverTab: discover,
  DiscoverFriends: group('DiscoverFriendsGifts', 'DiscoverFriendsWishes'),
  DiscoverGroupTab: group('DiscoverGroupGifts', 'Members', 'DiscoverGroupWishes'),
  ...screens(
    'Finder',
    'FinderMap',
    'FinderFilters',
    'FinderCategory',
    'Results',
    'WishesResults',
    'FriendsProducts',
    'FriendsWishes',
    'PublishProductIndex',
    'PublishWishIndex',
    'PublishLocation',
  ),

  // The exchange
  ChatsTab: group('ProductsChats', 'WishesChats'),
  ChatsTabV2: chats,
  ...screens(
    'Product',
    'Bid',
    'RequestProduct',
    'RequestPreview',
    'RequestList',
    'Request',
    'RequestReject',
    'Wish',
    'OfferProduct',
    'OfferPreview',
    'OfferFromMyList',
    'OffersList',
    'Offer',
    'Chat',
    'RateUser',
    'RateReason',
    'RateCondition',
    'RateThanks',
    'RateWhyNotThanks',
    'RateResult',
    'RateSuccess',
    'ShippingRequest',
    'ShippingInfo',
    'Payment',
  ),

  // Members and groups
  MyProductsTab: group('MyProducts', 'MyWishes'),
  MyFavoritesTab: group('MyFavoritesProducts', 'MyFavoritesWishes'),
  UserProductsTab: group('UserProductsGivelist', 'UserProductsWishlist'),
  FriendsIndex: group('Friends', 'FriendsSuggestions', 'Invite'),
  GroupsIndex: group('MyGroups', 'GroupFinder', 'CreateGroup'),
  ...screens(
    'Profile',
    'ProfileHandshakes',
    'ProfileRatings',
    'ProfileThanks',
    'ProfileReports',
    'ProfileRatingAndThanks',
    'ProfessionalInfo',
    'ReportProblem',
    'GivePoints',
    'Handshake',
    'Handshakes',
    'MyProfile',
    'EditProfile',
    'EditProfileAddress',
    'EditProfileName',
    'EditProfileEmail',
    'EditProfileUsername',
    'EditProfileBio',
    'EditProfilePassword',
    'MyAddress',
    'MyAddressDisabledZone',
    'PioneerChecklist',
    'UserFriends',
    'UserFriendsSuggestions',
    'FriendRequests',
    'FriendsCommon',
    'FriendsFacebook',
    'FriendsWelcome',
    'Invite',
    'Group',
    'GroupsWelcome',
  ),

  // Karma, keys, settings and pages of the service
  ...screens(
    'Levels',
    'WhatIsKarma',
    'Thanks',
    'Trophies',
    'Ranking',
    'MyPoints',
    'GetPoints',
    'WhatIsPoints',
    'WhatIsReports',
    'KeyPacks',
    'Donations',
    'Promotion',
    'PromoGenerosity',
    'Shortcuts',
    'SettingsNotifications',
    'DeleteAccount',
    'VerifyCode',
    'AddressRequestExample',
    'InputTextOnNewScreen',
    'Legal',
    'Webview',
    'Prelanding',
    'Video',
    'SystemUpdateApp',
    'NoConnectionFound',
  ),
};

/** Every screen of the application, by the name that opens it. */
export const tree = {
  kind: 'switch' as const,
  routes: {
    Onboarding: { kind: 'stack' as const, routes: onboarding },
    Main: { kind: 'stack' as const, routes: main },
  },
} satisfies Navigator;

/** The names of the routes below a navigator. */
type NamesIn<Routes> = {
  [Name in keyof Routes]:
    | Name
    | (Routes[Name] extends { routes: infer Inner } ? NamesIn<Inner> : never);
}[keyof Routes];
export type RouteName = NamesIn<typeof tree.routes>;
/** The routes that show a screen, not a navigator. */
type ScreensIn<Routes> = {
  [Name in keyof Routes]: Routes[Name] extends { routes: infer Inner } ? ScreensIn<Inner> : Name;
}[keyof Routes];
export type ScreenName = ScreensIn<typeof tree.routes>;
