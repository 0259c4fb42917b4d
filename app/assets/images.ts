/**
 * Every picture of the application by its name. The back-end names pictures too, so a name stays
 * what it is; which file it shows may change. A picture has three pixels a point: give it a size.
 * Some are shown by nothing yet.
 */

/** What the bundler makes of a picture: a number on phones, an address and its pixels on the web. */
export type Picture = number | { uri: string; width: number; height: number };
declare const require: (file: string) => Picture;

const highestRank = require('./images/rank/rank10.png');

const Images = {
  /** By badge level. */
  badge: {
    generosity: [
      require('./images/badges/generosity/generosity0.png'),
      require('./images/badges/generosity/generosity1.png'),
      require('./images/badges/generosity/generosity2.png'),
      require('./images/badges/generosity/generosity3.png'),
      require('./images/badges/generosity/generosity4.png'),
      require('./images/badges/generosity/generosity5.png'),
    ],
    sustainability: [
      require('./images/badges/sustainability/sustainability0.png'),
      require('./images/badges/sustainability/sustainability1.png'),
      require('./images/badges/sustainability/sustainability2.png'),
      require('./images/badges/sustainability/sustainability3.png'),
      require('./images/badges/sustainability/sustainability4.png'),
      require('./images/badges/sustainability/sustainability5.png'),
    ],
    impact: [
      require('./images/badges/impact/impact0.png'),
      require('./images/badges/impact/impact1.png'),
      require('./images/badges/impact/impact2.png'),
      require('./images/badges/impact/impact3.png'),
      require('./images/badges/impact/impact4.png'),
      require('./images/badges/impact/impact5.png'),
    ],
  },
  /** By karma level; members above level 10 keep its picture. */
  rank: [
    require('./images/rank/rank0.png'),
    require('./images/rank/rank1.png'),
    require('./images/rank/rank2.png'),
    require('./images/rank/rank3.png'),
    require('./images/rank/rank4.png'),
    require('./images/rank/rank5.png'),
    require('./images/rank/rank6.png'),
    require('./images/rank/rank7.png'),
    require('./images/rank/rank8.png'),
    require('./images/rank/rank9.png'),
    highestRank,
    highestRank,
    highestRank,
    highestRank,
    highestRank,
  ],
  thanks: {
    enabled: {
      diamond: require('./images/thanks/diamond.png'),
      fire: require('./images/thanks/fire.png'),
      glasses: require('./images/thanks/glasses.png'),
      lifeguard: require('./images/thanks/lifeguard.png'),
      lightning: require('./images/thanks/lightning.png'),
      target: require('./images/thanks/target.png'),
    },
    disabled: {
      diamond: require('./images/thanks/diamond-disabled.png'),
      fire: require('./images/thanks/fire-disabled.png'),
      glasses: require('./images/thanks/glasses-disabled.png'),
      lifeguard: require('./images/thanks/lifeguard-disabled.png'),
      lightning: require('./images/thanks/lightning-disabled.png'),
      target: require('./images/thanks/target-disabled.png'),
    },
  },

  home: {
    gift: require('./images/icons/gift.png'),
    wish: require('./images/icons/wish.png'),
    star: require('./images/illustrations/star.png'),
  },
  onboarding: {
    bg: require('./images/img/onboardingBackground.jpg'),
    one: require('./images/illustrations/onboarding1.png'),
    two: require('./images/illustrations/onboarding2.png'),
    three: require('./images/illustrations/onboarding3.png'),
    oldThree: require('./images/illustrations/_onboarding3.png'),
    bicycle: require('./images/onboarding/bicycle.png'),
    coffeeMaker: require('./images/onboarding/coffeeMaker.png'),
    musicBand: require('./images/onboarding/musicBand.png'),
    friends: require('./images/onboarding/musicBand.png'),
    close: require('./images/onboarding/close.png'),
  },
  tips: {
    one: require('./images/illustrations/tips1.png'),
    two: require('./images/illustrations/tips2.png'),
    three: require('./images/illustrations/tips3.png'),
    publish: require('./images/illustrations/tip01.png'),
    invite: require('./images/illustrations/tip02.png'),
    wish: require('./images/illustrations/tip03.png'),
    success: require('./images/icons/checkFaded.png'),
  },
  tutorials: {
    publish: require('./images/illustrations/tutorial01.png'),
    publishSuccess: require('./images/illustrations/tutorial01B.png'),
    invite: require('./images/illustrations/tutorial02.png'),
    inviteSuccess: require('./images/illustrations/tutorial02B.png'),
    wish: require('./images/illustrations/tutorial03.png'),
    wishSuccess: require('./images/illustrations/tutorial03B.png'),
  },
  notifications: {
    welcome: require('./images/illustrations/world.png'),
    invite: require('./images/illustrations/tutorial02.png'),
    friendsSuggestion: require('./images/illustrations/friendsSuggestions.png'),
    pioneer: require('./images/illustrations/pioneer.png'),
    pioneerOld: require('./images/illustrations/pioneer.old.png'),
  },
  preview: {
    one: require('./images/preview/homePreview1.jpg'),
    two: require('./images/preview/homePreview2.jpg'),
    three: require('./images/preview/homePreview3.jpg'),
  },
  publishTips: {
    one: require('./images/illustrations/publishTip1.png'),
    two: require('./images/illustrations/publishTip2.png'),
    three: require('./images/illustrations/publishTip3.png'),
  },
  gifs: {
    logoWhite: require('./images/gifs/logo_white.gif'),
    logoRed: require('./images/gifs/logo_red.gif'),
    loading: require('./images/gifs/loading.gif'),
  },
  icons: {
    check: require('./images/icons/check.png'),
    logo: require('./images/icons/logo.png'),
    alert: require('./images/icons/alert.png'),
    pray: require('./images/icons/pray.png'),
    search: require('./images/icons/search.png'),
    camera: require('./images/icons/camera.png'),
    clock: require('./images/icons/clock.png'),
    map: require('./images/icons/map.png'),
    chats: require('./images/icons/chats.png'),
    world: require('./images/icons/world.jpg'),
  },
  preLanding: {
    generosity: require('./images/preLanding/generosity.png'),
    sustainability: require('./images/preLanding/sustainability.png'),
    impact: require('./images/preLanding/impact.png'),
  },
  premium: {
    badge: require('./images/illustrations/BADGE.png'),
    keys: require('./images/illustrations/KEYS.png'),
    delivery: require('./images/illustrations/DELIVERY.png'),
    sortTime: require('./images/illustrations/TIME.png'),
    sortLocation: require('./images/illustrations/SORTLOCATION.png'),
    ssParasol: require('./images/illustrations/SSParasol.png'),
    superpowers: require('./images/illustrations/SUPERPOWERS.png'),
    goldenStar: require('./images/illustrations/goldenStar.png'),
    medal: require('./images/illustrations/MEDAL.png'),
    keyRed: require('./images/illustrations/KEYRED.png'),
    keys3: require('./images/illustrations/KEYS3.png'),
    keys10: require('./images/illustrations/KEYS10.png'),
    keys20: require('./images/illustrations/KEYS20.png'),
    keys50: require('./images/illustrations/KEYS50.png'),
    giveKeys: require('./images/illustrations/GIVEKEYS.png'),
    donationsHeart: require('./images/illustrations/donations-heart.png'),
    donationsHeart2: require('./images/illustrations/donations-heart2.png'),
    donationsHeart3: require('./images/illustrations/donations-heart3.png'),
  },
  networks: {
    google: require('./images/icons/google.png'),
    facebook: require('./images/icons/facebook.png'),
    email: require('./images/icons/email.png'),
  },
  colors: {
    red: require('./images/colors/red.png'),
    orange: require('./images/colors/orange.png'),
    yellow: require('./images/colors/yellow.png'),
    green: require('./images/colors/green.png'),
  },

  logo: require('./images/logos/logo.png'),
  logoRed: require('./images/logos/logo_red.png'),
  logoWhite: require('./images/logos/logo_white.png'),
  yorbel: require('./images/logos/logo_shadow.png'),
  productDefault: require('./images/img/imageNotFound.jpg'),
  placeholder: require('./images/illustrations/placeholder.png'),
  promoCarousel: require('./images/img/promoHowWorks.jpg'),
  mapMarkerFlag: require('./images/map/mapMarkerFlag.png'),
  overlay: require('./images/illustrations/overlay.png'),
  confetti: require('./images/illustrations/confetti.png'),
  videoThumbnail: require('./images/illustrations/videoThumbnail.png'),

  angel: require('./images/illustrations/angel.png'),
  badgesGenerosity: require('./images/illustrations/badges-generosity.png'),
  badgesImpact: require('./images/illustrations/badges-impact.png'),
  badgesSustainability: require('./images/illustrations/badges-sustainability.png'),
  bell: require('./images/illustrations/bell.png'),
  bookEvent: require('./images/illustrations/bookEvent.png'),
  box: require('./images/illustrations/box.png'),
  deleteAccount: require('./images/illustrations/deleteAccount.png'),
  error: require('./images/illustrations/error.png'),
  examples: require('./images/illustrations/examples.png'),
  foodBadge1: require('./images/illustrations/foodBadge1.png'),
  foodBadge2: require('./images/illustrations/foodBadge2.png'),
  friends: require('./images/illustrations/friends.png'),
  friendsSuggestion: require('./images/illustrations/friendsSuggestions.png'),
  gift: require('./images/illustrations/tip01.png'),
  gifts: require('./images/illustrations/gifts.png'),
  greenFridayPlant: require('./images/illustrations/greenFridayPlant.png'),
  greenFridayTree: require('./images/illustrations/greenFridayTree.png'),
  invitationRequested: require('./images/illustrations/invitationRequested.png'),
  invitationSend: require('./images/illustrations/invitationSend.png'),
  key: require('./images/illustrations/key.png'),
  location: require('./images/illustrations/location.png'),
  lock: require('./images/illustrations/lock.png'),
  megaphone: require('./images/illustrations/tip02.png'),
  noNetwork: require('./images/illustrations/noNetwork.png'),
  noResults: require('./images/illustrations/noResults.png'),
  noResultsProducts: require('./images/illustrations/tutorial01.png'),
  noResultsWish: require('./images/illustrations/noResultsWish.png'),
  pcAngel: require('./images/illustrations/pcAngel.png'),
  penalties: require('./images/illustrations/penalties.png'),
  pioneer: require('./images/illustrations/pioneer.png'),
  rated: require('./images/illustrations/rated.png'),
  requestInvitation: require('./images/illustrations/requestInvitation.png'),
  reviewPictures: require('./images/illustrations/reviewPictures.png'),
  signup: require('./images/illustrations/signup.png'),
  signupSuccess: require('./images/illustrations/signupSuccess.png'),
  sorry: require('./images/illustrations/sorry.png'),
  valentinesDay: require('./images/illustrations/valentinesDay.png'),
  valentinesDay2: require('./images/illustrations/valentinesDay2.png'),
  wand: require('./images/illustrations/tip03.png'),
  welcome: require('./images/illustrations/welcome.png'),
  whereToUseYorbel: require('./images/illustrations/where-to-use-yorbel.png'),
  world: require('./images/illustrations/world.png'),
  worldTrees: require('./images/illustrations/worldTrees.png'),
} as const;
export default Images;

/** The picture of a karma level; above the highest picture members keep it. */
export const rankPicture = (level: number): Picture => Images.rank[level] ?? highestRank;

/** The introduction film. */
export const video = require('./video/introduction.mp4') as number | string;

type Paths<Group> = {
  [Key in keyof Group & string]: Group[Key] extends Picture
    ? Key
    : Group[Key] extends readonly Picture[]
      ? `${Key}.${number}`
      : `${Key}.${Paths<Group[Key]>}`;
}[keyof Group & string];

/** A picture's path in the catalogue: 'error', 'premium.keyRed', 'rank.3'. */
export type ImageName = Paths<typeof Images>;

const isPicture = (value: unknown): value is Picture =>
  typeof value === 'number' || (value instanceof Object && 'uri' in value);

/** The picture of a name, which may come from the back-end: nothing where it names none. */
export function imageNamed(name: string): Picture | undefined {
  let found: unknown = Images;
  for (const key of name.split('.')) {
    if (isPicture(found)) return undefined;
    found = Object.entries(found ?? {}).find(([own]) => own === key)?.[1];
  }
  return isPicture(found) ? found : undefined;
}
