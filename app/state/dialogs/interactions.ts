import type { IconName } from '../../assets/glyphs';
import type { ImageName } from '../../assets/images';
import { analytics } from '../../core/analytics/analytics';
import type {
  DesignStyle,
  InteractionButton,
  InteractionLayout,
  InteractionPage,
} from '../../core/dialogs/dialog';
import { devicePermissions } from '../../core/permissions';
import { faceOf } from '../../core/pictures';
import type { Product } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';

type Handler = () => unknown;
/** Of a picture; a page without one has an empty header. */
type Address = string | undefined;

// What pages have in common: a red band that reaches the top of the screen, a content that reaches
// its foot, and a round picture in the band.
const header: InteractionLayout = {
  fixedCircle: true,
  headerWithoutSpace: true,
  upperTitleStyle: { marginBottom: 20 },
};
const page: InteractionLayout = { ...header, wrapperStyle: { paddingBottom: 0 } };
const step: InteractionLayout = { ...page, backable: true };
const form: InteractionLayout = { ...step, avoidKeyboard: true };
const entry: InteractionLayout = { ...header, avoidKeyboard: true };

const round = (diameter: number, ring: number): DesignStyle => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
  borderWidth: ring,
  borderColor: 'white',
  // Or the band shows inside the ring.
  backgroundColor: 'white',
  marginBottom: 0,
});
const picture = (icon: ImageName, iconStyle?: DesignStyle): InteractionLayout => ({
  icon,
  iconIsImage: true,
  iconStyle,
});
const photo = (icon: Address, diameter: number, ring: number): InteractionLayout => ({
  icon,
  iconIsImage: true,
  iconIsLocal: false,
  iconStyle: round(diameter, ring),
});

const redButton = (text: string, onPress: Handler): InteractionButton => ({
  type: 'red',
  text,
  onPress,
});

/** Asks before the system does, which asks only once. */
function notificationsPage(onEnd: Handler): InteractionPage {
  const button = (name: 'yes' | 'notNow', ask?: Handler): InteractionButton => ({
    type: 'white',
    text: trans(`interactionNotificationsPermissions.${name}`),
    async onPress(dismiss) {
      analytics.trackEvent(analytics.events.interactionNotificationsPermissions[name]);
      await ask?.();
      dismiss();
      onEnd();
    },
  });
  const { request, TYPES } = devicePermissions;
  return {
    isInteraction: true,
    fixedCircle: true,
    icon: 'bell' satisfies IconName,
    ...titled('interactionNotificationsPermissions'),
    buttons: [button('yes', () => request(TYPES.PUSH_NOTIFICATIONS, analytics)), button('notNow')],
    callback: onEnd,
  };
}

const sharePage: InteractionLayout = {
  ...page,
  ...picture('signupSuccess', round(140, 7)),
  closable: true,
};

const acceptedPage = (icon: Address, headerText: string): InteractionLayout => ({
  ...page,
  ...photo(icon, 140, 7),
  headerText,
  headerTextStyle: { marginTop: 15 },
});

/** A page that a screen draws: its title stands over its picture. */
const drawn = (
  layout: InteractionLayout,
  shown: InteractionLayout,
  upperTitle: string,
): InteractionLayout => ({ ...layout, ...shown, upperTitle });

/** What a screen shows while the member has no friends or no groups. */
function welcome(
  group: 'groups.noGroups' | 'friends.noFriends',
  contentImage: ImageName,
  buttons: InteractionButton[],
  wrapperStyle?: DesignStyle,
): InteractionLayout {
  const { title, text } = titled(group);
  return {
    hideCircle: true,
    contentImage,
    contentImageIsLocal: true,
    contentTitle: title,
    text,
    buttons,
    wrapperStyle,
  };
}

function requestTitle(hasPoints: boolean, isWish?: boolean) {
  if (isWish) return trans('product.request.confirmYouWant');
  return trans(hasPoints ? 'product.request.beforeRequest' : 'product.request.badNews');
}

export const interactions = {
  INTERACTION_NOTIFICATIONS_PERMISSIONS: notificationsPage,

  // Raised with `global.modalRequest` and `filled`: what fills them ends them, or their cross
  INTERACTION_LOCATION_PERMISSIONS: (): InteractionLayout => ({
    ...page,
    headerWithoutSpace: false,
    icon: 'location' satisfies IconName,
    title: trans('interactionLocationPermissions.title'),
  }),
  INTERACTION_SHARE_GIFT: () => sharePage,
  INTERACTION_SHARE_WISH: () => sharePage,
  INTERACTION_WISH_MATCH: (iconUri: Address): InteractionLayout => ({
    ...page,
    ...photo(iconUri, 150, 7),
    closable: true,
    upperTitle: trans('publish.wish.match.title'),
    upperText: trans('publish.wish.match.text'),
    upperTextStyle: { textAlign: 'center', marginBottom: 20 },
  }),
  INTERACTION_REQUEST_ACCEPTED: (icon: Address, headerText: string, subIcon: Address) => ({
    ...acceptedPage(icon, headerText),
    subIcon,
  }),
  INTERACTION_OFFER_ACCEPTED: acceptedPage,
  INTERACTION_REJECTED: (icon: Address): InteractionLayout => ({
    ...page,
    ...photo(icon, 180, 5),
    closable: true,
    upperTitle: trans('chat.modals.rejectRequest.rejected.title'),
  }),

  // Drawn by the screens, which add their content and what the header's buttons do
  INTERACTION_PROMOTION: (icon?: Address): InteractionLayout => ({
    ...page,
    ...photo(icon, 150, 7),
    closable: true,
  }),
  INTERACTION_PHOTO: () => ({
    ...drawn(page, {}, trans('interactionPhoto.title')),
    upperTitleStyle: { marginBottom: 15 },
  }),
  INTRODUCE_INVITATION: (button: InteractionButton) => ({
    ...drawn(
      entry,
      picture('onboarding.oldThree', round(180, 0)),
      trans('introduceInvitation.title'),
    ),
    closable: true,
    buttons: [button],
  }),
  SIGNUP_SOCIAL_CONFIRMATION: (onContinue: Handler, onLogin: Handler) => ({
    ...drawn(
      entry,
      picture('notifications.welcome', round(180, 0)),
      trans('signup.confirmation.title'),
    ),
    buttons: [
      redButton(trans('continue'), onContinue),
      { link: true, text: trans('signup.confirmation.clue'), onPress: onLogin },
    ],
  }),
  INTERACTION_POINTS: (onReady: Handler): InteractionLayout => ({
    fixedCircle: true,
    points: true,
    centered: true,
    contentTitle: trans('interactionPoints.contentTitle'),
    text: trans('interactionPoints.text'),
    buttons: [redButton(trans('interactionPoints.ready'), onReady)],
  }),
  INTERACTION_KARMA: (onContinue: Handler): InteractionLayout => ({
    fixedCircle: true,
    ...picture('rank.1', { width: 135, height: 135 }),
    centered: true,
    contentTitle: trans('wizard.publishProductSuccess.title'),
    text: trans('wizard.publishProductSuccess.text'),
    buttons: [redButton(trans('wizard.publishProductSuccess.btn'), onContinue)],
  }),
  INTERACTION_VIDEO: (onContinue: Handler): InteractionLayout => ({
    fixedCircle: true,
    ...picture('logoWhite'),
    title: trans('interactionVideo.title'),
    headerText: trans('interactionVideo.headerText'),
    buttons: [redButton(trans('interactionVideo.inside'), onContinue)],
  }),
  WELCOME_MY_GROUPS: (buttons: InteractionButton[], wrapperStyle?: DesignStyle) =>
    welcome('groups.noGroups', 'onboarding.musicBand', buttons, wrapperStyle),
  WELCOME_MY_FRIENDS: (buttons: InteractionButton[], wrapperStyle?: DesignStyle) =>
    welcome('friends.noFriends', 'friendsSuggestion', buttons, wrapperStyle),

  INTERACTION_REQUEST: (
    product: Pick<Product, 'photo' | 'user' | 'urgent'>,
    hasPoints: boolean,
    isWish?: boolean,
  ): InteractionLayout => ({
    ...drawn(form, photo(product.photo, 140, 7), requestTitle(hasPoints, isWish)),
    subIcon: faceOf(product.user),
    label:
      product.urgent && !isWish
        ? { text: trans('product.request.urgentCapilaze'), color: 'orange' }
        : undefined,
  }),
  INTERACTION_OFFER: (icon: Address, subIcon: Address) => ({
    ...drawn(form, photo(icon, 140, 7), trans('product.request.somePeopleAreLucky')),
    subIcon,
  }),
  INTERACTION_RATE_STARS: (name: string, icon?: string) =>
    drawn(form, photo(icon, 150, 7), trans('rating.rateUser.title', { name })),
  INTERACTION_RATE_CONDITION: (icon?: string) =>
    drawn(step, photo(icon, 100, 5), trans('rating.rateCondition.title')),
  INTERACTION_RATE_THANKS: (icon?: string) =>
    drawn(form, photo(icon, 100, 5), trans('rating.rateThanks.title')),
  INTERACTION_RATE_WHYNOTTHANKS: (icon?: string) =>
    drawn(form, photo(icon, 100, 5), trans('rating.rateWhyNotThanks.title')),
  INTERACTION_RATE_SUCCESS: (
    kind: `${'done' | 'pending'}.${'giver' | 'receiver'}`,
    icon?: string,
  ) => ({
    ...drawn(page, photo(icon, 150, 7), trans(`rating.rateSuccess.${kind}.title`)),
    subIcon: 'check' satisfies IconName,
    subIconIsImage: false,
    subIconStyle: { backgroundColor: 'white' },
  }),
  INTERACTION_RATE_RESULT: (icon: Address, subIcon: Address, name: string) => ({
    ...drawn(page, photo(icon, 130, 5), trans('rating.rateResult.title', { name })),
    subIcon,
  }),
  INTERACTION_REQUEST_REJECT: (icon: Address, name: string, kind: 'request' | 'offer') =>
    drawn(form, photo(icon, 120, 5), trans(`chat.modals.rejectRequest.${kind}.title`, { name })),
  INTERACTION_REPORT_PROBLEM: (icon?: string) =>
    drawn(form, photo(icon, 120, 5), trans('profile.reportProblem.title')),
};
