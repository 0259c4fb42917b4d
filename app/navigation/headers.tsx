import type { UnknownAction } from '@reduxjs/toolkit';
import type { ComponentProps, ReactElement } from 'react';
import { useDispatch } from 'react-redux';
import { Icon } from '../components/basics/Icon';
import { NavigationBarButton } from '../components/basics/NavigationBarButton';
import { config } from '../core/config';
import { navigate } from '../core/navigator/navigator';
import type { RouteParams } from '../core/navigator/params';
import type { RouteName, ScreenName } from '../core/navigator/tree';
import type { Route } from '../core/route';
import { type TextKey, trans } from '../core/texts/trans';
import navigation from '../state/navigation';
import { Colors } from '../theme/colors';
import type { NavigationBar } from './bars/NavigationBar';
import { NavigationSkipButton } from './bars/NavigationSkipButton';
import { useNavigation } from './screen';

/** What the header of a screen shows. */
export interface Header extends ComponentProps<typeof NavigationBar> {
  hideHeader?: boolean;
  /** The route that the back button leads to, if not to the screen below. */
  back?: RouteName;
}
type Headers = {
  [Name in ScreenName]?: Header | ((params: Partial<NonNullable<RouteParams[Name]>>) => Header);
};

function Close({ white }: { white?: boolean }) {
  const { back } = useNavigation();
  const color = white ? Colors.white : undefined;
  return (
    <NavigationBarButton
      name="times"
      label={trans('close')}
      size={18}
      color={color}
      onPress={back}
    />
  );
}
/** Explains what the page shows. */
function Help({ open }: { open: () => UnknownAction }) {
  const dispatch = useDispatch();
  return (
    <NavigationBarButton
      name="question-circle"
      label={trans('spoken.help')}
      size={25}
      color={Colors.white}
      onPress={() => dispatch(open())}
    />
  );
}
function Skip() {
  return <NavigationSkipButton onPress={useNavigation().back} />;
}
function DeveloperMenu() {
  const { navigate } = useNavigation();
  const open = () => void navigate('MenuDev');
  return (
    <NavigationBarButton name="menu" label="Dev" width={12} color={Colors.white} onPress={open} />
  );
}

const white = (title: TextKey) => ({ title: trans(title) });
const red = (title: TextKey) => titledRed(trans(title));
const titledRed = (title?: string): Header => ({ title, navigationColor: 'red' });
const flatRed = (title = ''): Header => ({ title, navigationColor: 'flatRed' });

const menu: Header = {
  ...red('menu.navMoreTitle'),
  headerRight: config.isDev || config.isServerDev ? <DeveloperMenu /> : undefined,
};
/** A page of the service itself, under its logo. */
const logo =
  (buttons?: { headerLeft?: ReactElement; headerRight?: ReactElement }) =>
  ({ hideHeader }: { hideHeader?: boolean }): Header => ({
    ...titledRed(),
    headerTitle: <Icon name="logo" size={16} color={Colors.white} />,
    headerLeft: null,
    ...buttons,
    hideHeader,
  });
/** A page of the signed-in member, unless another one is named. */
const mineOr =
  (mine: TextKey, other: TextKey) =>
  ({ id }: { id?: unknown }) =>
    red(id == null ? mine : other);
const results = ({ back }: { back?: RouteName }) => ({ ...red('finder.results.title'), back });
const handshake = ({ iAmPart }: { iAmPart?: boolean }) =>
  red(iAmPart ? 'handshakes.title' : 'handshakes.alternativeTitle');
const verifyCode = white('continueScreen.email.verifyCode.title');
const invite = ({ group, previousRoute }: NonNullable<RouteParams['Invite']>): Header => ({
  title: group?.name ?? trans('inviteFriends.navTitle'),
  back: previousRoute,
});

/** Stands where the title depends on what is still to be loaded. */
const unknown = '...';

/** The headers of all screens that have one. What depends on more, a screen lays over it itself. */
const headers: Headers = {
  // Sign-in
  IntroduceEmail: white('continueScreen.email.button'),
  LoginEmail: white('continueScreen.email.login'),
  SignupEmail: white('continueScreen.email.title'),
  RecoverPassword: white('continueScreen.email.recoverPassword.title'),
  VerifyEmail: verifyCode,
  VerifyCode: verifyCode,
  IntroduceInvitation: white('introduceInvitation.title'),
  InviteSignup: invite,

  // First steps
  WizardUpdateAddress: { ...white('wizard.address.navTitle'), headerLeft: null },
  WizardUpdateAddressDisabledZone: white('addressRequest.disabledZone.navTitle'),
  WizardPublishProduct: { withoutBorder: true },
  WizardPublishProductFirst: { withoutBorder: true },
  WizardPublishWishFirst: { withoutBorder: true },
  WizardInterest: { withoutBorder: true },

  // Home and menus
  HomeIndex: titledRed(),
  MenuIndex: menu,
  MenuMore: menu,
  MenuDev: titledRed(`Ajustes Dev - ${config.version.version}`),

  // Finding and publishing
  Finder: red('finder.title'),
  FinderMap: red('finder.map.title'),
  FinderFilters: red('filters.title'),
  FinderCategory: white('publish.category.title'),
  Results: results,
  WishesResults: results,
  FriendsProducts: red('home.friendGifts'),
  FriendsWishes: red('home.friendWishes'),
  PublishProductIndex: red('publish.title'),
  PublishWishIndex: red('publish.wish.title'),
  PublishLocation: {},

  // The exchange
  Product: titledRed(),
  Wish: titledRed(),
  Bid: ({ product }) => titledRed(trans('bid.title', { name: product?.name ?? '' })),
  RequestPreview: red('product.request.preview.title'),
  RequestList: red('requestList.title'),
  Request: titledRed(),
  OfferPreview: red('wish.request.preview.title'),
  OffersList: ({ numOffers: count = -1 }) =>
    titledRed(count < 0 ? '' : trans('offerList.numOffers', { count })),
  Offer: titledRed(),
  RateReason: white('rating.rateReason.navTitle'),
  ShippingRequest: { title: 'Solicitar envío' },
  ShippingInfo: { title: 'Envíos' },
  Payment: { title: 'Pago' },

  // Members and groups
  Profile: ({ profile }) => (profile ? titledRed(unknown) : red('profile.myProfile')),
  ProfileHandshakes: mineOr('profileHandshakes.title', 'profileHandshakes.titleOther'),
  ProfileRatings: mineOr('profileRatings.title', 'profileRatings.titleOther'),
  ProfileThanks: mineOr('profileThanks.title', 'profileThanks.titleOther'),
  ProfileReports: mineOr('profileReports.title', 'profileReports.titleOther'),
  ProfileRatingAndThanks: red('profileHandshakes.yourThanks'),
  ProfessionalInfo: red('profile.professional.moreInfo.title'),
  GivePoints: ({ profile }) => titledRed(trans('givePoints.title', { name: profile?.name ?? '' })),
  Handshake: handshake,
  Handshakes: handshake,
  MyProfile: { title: unknown },
  EditProfile: white('editProfile.title'),
  EditProfileAddress: white('publish.location.title'),
  EditProfileName: white('editProfile.name.title'),
  EditProfileEmail: white('editProfile.email.title'),
  EditProfileUsername: white('editProfile.username.title'),
  EditProfileBio: white('editProfile.bio.title'),
  EditProfilePassword: white('editProfile.changePassword'),
  MyAddress: { ...white('wizard.address.navTitle'), headerLeft: null },
  MyAddressDisabledZone: white('addressRequest.disabledZone.navTitle'),
  PioneerChecklist: red('pioneerChecklist.navTitle'),
  UserFriends: ({ user, areMine }) =>
    user && !areMine
      ? titledRed(trans('friends.friendsTitle', { name: user.name }))
      : red('friends.myFriendsTitle'),
  UserFriendsSuggestions: ({ navTitle = trans('friendsSuggestions.title') }) => titledRed(navTitle),
  FriendRequests: red('friends.myFriendRequestsTitle'),
  FriendsCommon: red('friends.commonFriendsTitle'),
  FriendsFacebook: { ...white('friendsFacebook.title'), navigationColor: 'facebook' },
  FriendsWelcome: red('friends.myFriendsTitle'),
  Invite: invite,
  Group: ({ groupId, groupSlug }) =>
    red(groupId || groupSlug ? 'groups.group.navTitle' : 'groups.group.createNavTitle'),
  GroupsWelcome: red('groups.myGroups.navTitle'),

  // Karma, keys, settings and pages of the service
  Levels: {
    ...red('levelsAndBadges.ranking.title'),
    headerRight: <Help open={() => navigate('WhatIsKarma')} />,
  },
  WhatIsKarma: red('levelsAndBadges.ranking.karma'),
  Thanks: white('menu.levelsAndBadges.thanks'),
  Trophies: white('levelsAndBadges.trophies.title'),
  Ranking: red('ranking.title'),
  MyPoints: {
    ...red('myPoints.title'),
    headerRight: <Help open={() => navigation.whatIsPoints()} />,
  },
  GetPoints: red('getPoints.title'),
  KeyPacks: flatRed(),
  Donations: flatRed(),
  PromoGenerosity: flatRed(trans('karma.generosity.promo.header')),
  Shortcuts: { ...white('shortcuts.title'), headerLeft: <Close /> },
  SettingsNotifications: white('notifications.navTitle'),
  DeleteAccount: white('deleteAccount.navTitle'),
  AddressRequestExample: { title: 'AddressRequest' },
  InputTextOnNewScreen: ({ title }) => ({ title }),
  Legal: { ...white('signup.terms.title'), headerLeft: null },
  Webview: ({ title }) => titledRed(title || trans('webviewTitle')),
  Video: ({ hideHeader }) => ({ ...red('videoIntro.navTitle'), hideHeader }),
  Prelanding: logo({ headerRight: <Skip /> }),
  SystemUpdateApp: logo(config.isDev ? { headerLeft: <Close white /> } : undefined),
  NoConnectionFound: logo(),
};

export function headerOf({ routeName, params = {} }: Route): Header | undefined {
  const header = headers[routeName as ScreenName];
  return header instanceof Function ? header(params as never) : header;
}
/** What a screen is called, as far as its route tells. */
export function titleOf(route: Route) {
  const title = headerOf(route)?.title;
  return title === unknown ? undefined : title;
}
