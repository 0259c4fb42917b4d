import { appSettings } from '../config';

/** Only the action leaves the application; the category says which area it belongs to. */
export interface AnalyticsEvent {
  category: string;
  action: string;
}

type Actions = { [Name in string]: string | Actions };
type Events<Table> = {
  [Name in keyof Table]: Table[Name] extends string ? AnalyticsEvent : Events<Table[Name]>;
};

const event = (category: string, action: string): AnalyticsEvent => ({ category, action });

/** Events of one category, from a table of their actions. */
const group = <Table extends Actions>(category: string, table: Table): Events<Table> =>
  Object.fromEntries(
    Object.entries(table).map(([name, entry]) => [
      name,
      typeof entry === 'string' ? event(category, entry) : group(category, entry),
    ]),
  ) as Events<Table>;

const onboarding = appSettings.onboarding.version;

/** Everything that the application reports by name. Reports are read by these exact texts. */
export const events = {
  myFriends: event('Profile', 'Profile - Press - My Friends'),
  myFavorites: event('My Favorites', 'More - Press - My Favorites'),
  addressEdit: event('Profile', 'Profile - Press - Edit Address'),
  myProfile: event('Profile', 'Profile - Press - My Profile'),
  myProfileEdit: event('Profile', 'Profile - Press - EditProfile'),
  myProducts: event('Home', 'Home - Press - My Products'),
  myWishes: event('Home', 'Home - Press - My Wishes'),
  group: group('Group', {
    create: 'Group - Create',
    discover: 'Group - Discover',
    see: 'Group - See',
  }),
  myGroups: event('MyGroups', 'Home - Press - My Groups'),
  menuMore: event('Menu More', 'More - Press - Help'),
  searchGroups: event('SearchGroups', 'Home - Press - SideBar - Search Groups'),
  myPoints: {
    screen: event('Home', 'Home - Press - My Points'),
    omit: event('Points', 'Points - No mostrar más'),
  },
  profileHandshakes: event('Home', 'Home - Press - Mis logros'),
  profileReports: event('Home', 'Home - Press - Denuncias'),
  myGroupshakes: event('Home', 'Home - Press - Yo+amigos'),
  profileRatingAndThanks: event('Home', 'Profile - Press - Rating or Thanks'),
  ranking: event('Home', 'Home - Press - Ranking'),
  activity: group('Activity', {
    products: {
      filters: {
        all: 'Activity - Filter - Products - All',
        giving: 'Activity - Filter - Products - Giving',
        process: 'Activity - Filter - Products - Process',
        expired: 'Activity - Filter - Products - Expired',
        handshakes: 'Activity - Filter - Products - Handshakes',
      },
      reactivateAll: 'Activity - Products - Reactivate - All',
    },
    wishes: {
      filters: {
        all: 'Activity - Filter - Wishes - All',
        wishing: 'Activity - Filter - Wishes - Wishing',
        process: 'Activity - Filter - Wishes - Process',
        expired: 'Activity - Filter - Wishes - Expired',
        handshakes: 'Activity - Filter - Wishes - Handshakes',
      },
      reactivateAll: 'Activity - Wishes - Reactivate - All',
    },
  }),
  discover: {
    ...group('Discover', {
      products: 'Discover - Press - Products',
      wishes: 'Discover - Press - Wishes',
    }),
    ...group('Finder', {
      finder: {
        wish: 'Finder - Press - Search Wishes',
        products: 'Finder - Press - Search Products',
      },
      search: {
        wish: 'Finder - Search - Wishes',
        products: 'Finder - Search - Products',
      },
    }),
    ...group('DiscoverFilters', {
      filters: {
        category: 'DiscoverFilters - Press - Category',
        condition: 'DiscoverFilters - Press - Condition',
        noReserved: 'DiscoverFilters - Press - No Reserved',
        expiring: 'DiscoverFilters - Press - Expiring',
        keysless: 'DiscoverFilters - Press - Keysless',
        requestsless: 'DiscoverFilters - Press - Requestsless',
        recent: 'DiscoverFilters - Press - Recent',
      },
    }),
  },
  chat: group('Chat', {
    close: 'Chat - Close',
    report: 'Chat - Report',
    closeGoToRequestsModal: 'CloseGoToRequestsModal',
    goToRequestsModal: 'GoToRequestsModal',
    goToChatListV2: 'GoToChatListV2',
    goToChatListV1: 'GoToChatListV1',
  }),
  friends: group('Friends', {
    accept: 'Friends - Accept Request',
    block: 'Friends - Block Request',
    follow: 'Friends - Follow',
    reject: 'Friends - Reject Request',
    unfollow: 'Friends - Unfollow',
    gifts: 'Friends - Gifts',
    wishes: 'Friends - Wishes',
  }),
  menu: group('Menu', {
    screen: 'Menu - Screen',
    uri: 'Menu - Uri',
  }),
  offer: group('Offer', {
    selected: 'Oferta - Regalo Elegido',
  }),
  product: group('Product', {
    delete: 'Product - Delete',
    incomplete: 'Product - Incomplete',
    like: 'Product - Like',
    privatize: 'Product - Privatize',
    report: 'Product - Report',
    repost: 'Product - Repost',
    reactivate: 'Product - Repost',
    unList: 'Product - Unlist',
    update: 'Product - Update',
    interested: 'Me interesa',
    interestedCantRequest: 'Me interesa, usuario no puede solicitar',
    nopoints: 'No tengo puntos',
  }),
  profile: group('Profile', {
    report: 'Profile - Report',
    reportProblem: 'ProfileReportProblem',
    block: 'Profile - Block',
    unblock: 'Profile - Unblock',
    update: 'Profile - Update',
    updatePicture: 'Profile - Update Picture',
  }),
  promos: event('Promos', 'Promos - Shown'),
  publish: group('Publish', {
    requiredAddress: {
      editAddress: 'Publish - RequiredAddress - Edit Address',
      notNow: 'Publish - RequiredAddress - Not Now',
    },
    product: {
      success: 'Publish - Product - Success',
      shareOnCreate: 'Publish - Product - Share on Create',
      share: 'Publish - Product - Share',
      copyLinkOnCreate: 'Publish - Product - Copy Link on Create',
      noAddress: 'Publish - Product - No Address ',
      onShare: 'Publish - Product - onShare',
      onContinue: 'Publish - Product - onContinue',
    },
    wish: {
      success: 'Publish - Wish - Success',
      shareOnCreate: 'Publish - Wish - Share on Create',
      share: 'Publish - Wish - Share',
      copyLinkOnCreate: 'Publish - Wish - Copy Link on Create',
      noAddress: 'Publish - Wish - No Address',
      onShare: 'Publish - Wish - onShare',
      onContinue: 'Publish - Wish - onContinue',
    },
    createGroup: 'Publish - Create Group',
  }),
  plus: group('Publish', {
    product: 'Plus - Regala',
    wish: 'Plus - Desea',
  }),
  rate: group('Rate', {
    rate: 'Rate - Rate',
    thanks: 'Rate - Thanks',
    thanksPoints: 'Rate - Thanks with points',
    noThanks: 'Rate - No Thanks',
  }),
  request: group('Request', {
    accept: 'Request - Accepted',
    award: 'Request - Award',
    confirmDelivery: 'Request - Confirm Delivery',
    reject: 'Request - Reject',
    request: 'Request - Success',
    reportProblem: 'RequestReportProblem',
  }),
  settings: group('Settings', {
    notification: {
      email: 'Settings - Notification Email',
      push: 'Settings - Notification Push',
    },
  }),
  user: group('User', {
    delete: 'User - Delete',
    login: 'User - Login',
    logout: 'User - Logout',
    saveEmail: 'User - Save Email because FB',
  }),
  video: event('Video', 'Video - Payed'),
  handshakes: group('Logro', {
    like: 'Logro - Like',
  }),
  wish: group('Wish', {
    offer: 'Wish - Offer',
    delete: 'Wish - Delete',
    like: 'Wish - Like',
    privatize: 'Wish - Privatize',
    report: 'Wish - Report',
    repost: 'Wish - Repost',
    reactivate: 'Wish - Repost',
    update: 'Wish - Update',
    unList: 'Wish - UnList',
    matches: {
      view: 'Wish - Matches - Ver articulos',
      skip: 'Wish - Matches - Ahora no',
    },
  }),
  welcome: group('pre_welcome_go_ahead', {
    start: 'pre_welcome_go_ahead_show',
    invitation: 'pre_welcome_go_ahead_click_has_invitation',
    withoutInvitation: 'pre_welcome_go_ahead_click_dont_has_invitation',
    login: 'pre_welcome_go_ahead_click_already_exists',
  }),
  login: {
    ...group('pre_welcome_already_exists', {
      start: 'pre_welcome_already_exists_show',
      google: 'pre_welcome_already_exists_click_google',
      facebook: 'pre_welcome_already_exists_click_facebook',
      apple: 'pre_welcome_already_exists_click_apple',
      guest: 'pre_welcome_already_exists_click_guest',
      notAlready: 'pre_welcome_already_exists_click_doesnt_exist',
      email: 'login_click_email',
      emailConfirm: 'login_email_confirm',
    }),
    ...group('recover_password', {
      recoverPassword: 'recover_password',
      recoverPasswordConfirm: 'recover_password_confirm',
    }),
  },
  signup: group('pre_welcome_not_exists_yet', {
    start: 'pre_welcome_doesnt_exist_show',
    google: 'pre_welcome_doesnt_exist_click_google',
    facebook: 'pre_welcome_doesnt_exist_click_facebook',
    social: 'pre_welcome_doesnt_exist_social_confirmation',
    email: 'pre_welcome_doesnt_exist_click_email',
    emailConfirm: 'pre_welcome_doesnt_exist_click_email_confirm',
    verifyCode: 'signup_verify_email',
    verifyCodeConfirm: 'signup_verify_email_confirm',
    already: 'pre_welcome_doesnt_exist_click_already_exists',
  }),
  invitation: group('pre_welcome_has_invitation_code', {
    start: 'pre_welcome_has_invitation_code_show',
    submit: 'pre_welcome_has_invitation_code_click_submit',
  }),
  wizard: group('Onboarding', {
    start: 'Starter',
    firstSession: 'First session',
    navigation: {
      publishProduct: `${onboarding} - Regalo A`,
      publishWish: `${onboarding} - Deseo B`,
      publishSkip: `${onboarding} - Más tarde`,
      publishProductFirst: `${onboarding} - Publicar A`,
      discoverWishes: `${onboarding} - Ver deseos B`,
      skip: `${onboarding} - Más tarde B`,
      back: {
        publisProduct: `${onboarding} - Back - Primer Regalo 1`,
        publishProductFirst: `${onboarding} - Back - Primer Regalo 2`,
        publishWishFirst: `${onboarding} - Back - Primer Deseo`,
      },
    },
    MOTIVATION: 'Motivation',
    ADDRESS: 'Address',
    AVATAR: 'Image',
    TUTORIAL: {
      0: 'Tutorial 1',
      1: 'Tutorial 2',
      2: 'Tutorial 3',
    },
    USERNAME: 'Username',
    SUCCESS: 'Success',
  }),
  forFriends: group('ForFriends', {
    invite: 'Para amigos - Invitar',
    notNow: 'Para amigos - Ahora no',
  }),
  getPoints: group('getPoints', {
    publish: 'Conseguir Puntos - Publicar',
    firstGift: 'Conseguir Puntos - Primer Regalo',
    firstFriends: 'Conseguir Puntos - Primeros Amigos',
    giveWish: 'Conseguir Puntos - Conceder Deseo',
    buyKeys: 'Conseguir Puntos - Comprar llaves',
  }),
  pioneerChecklist: group('pioneerChecklist', {
    publishGift: 'Pionero Checklist - Publicar Regalo',
    publishWish: 'Pionero Checklist - Publicar Deseo',
    inviteFriends: 'Pionero Checklist - Invitar Amigos',
  }),
  disabledZone: group('disabledZone', {
    showScreen: 'Zona deshabilitada - Screen',
    bePioneer: 'Zona deshabilitada - Ser pioner@',
    SubscribeWaitlist: 'Zona deshabilitada - Lista de espera',
    changeAddress: 'Zona deshabilitada - Cambiar dirección',
  }),
  zone: group('post_welcome_user_address', {
    pioneer: 'post_welcome_user_address_set_not_madrid',
    notPioneer: 'post_welcome_user_address_set_madrid',
  }),
  permissions: group('permissions', {
    request: 'Solicitud de permisos - ',
  }),
  termsAndConditions: group('TermsAndConditions', {
    open: 'Terms and Conditions - Modal abierto',
    read: 'Terms and Conditions - Click en leer',
    accept: 'Terms and Conditions - Click en aceptar',
    close: 'Terms and Conditions - Click en cerrar',
  }),
  interactionNotificationsPermissions: group('post_welcome_notifications_request', {
    notNow: 'post_welcome_notifications_request_click_not_now',
    yes: 'post_welcome_notifications_request_click_yes',
  }),
  interactionLocationPermissions: group('post_welcome_address_request', {
    continue: 'post_welcome_address_request_click_continue',
  }),
  interactionPoints: group('post_welcome_one_point_more', {
    start: 'post_welcome_one_point_more_show',
    ready: 'post_welcome_one_point_more_click_ready',
  }),
  interactionVideo: group('pre_welcome_this_is_yorbel', {
    video: 'pre_welcome_this_is_yorbel_click_video',
    more: 'pre_welcome_this_is_yorbel_click_know_more',
  }),
  karma: event('Karma', 'Get Points - Press - What Is Karma'),
  karmaBlog: event('Karma', 'What Is Karma - Blog'),
  generosity: group('Promo Generosity', {
    promo: {
      show: 'Promo Generosity Show',
      publish: 'Promo Generosity Publish',
    },
  }),
  appRating: group('AppRating', {
    sendRate: 'AppRating - Send Rate',
    goToStore: 'AppRating - Go To Store',
  }),
  chats: group('Chats', {
    gifts: 'Chats - Regalos',
    wishes: 'Chats - Deseos',
  }),
  authLogin: event('Auth', 'Login'),
  authSignup: event('Auth', 'Signup'),
  whatIsPoints: event('What Is Points', 'What Is Points'),
  shippingRequest: event('Shipping request', 'ShippingRequest'),
  shippingInfo: event('Shipping info', 'ShippingInfo'),
  giftProcess: group('GiftProcess', {
    clickRequestGift: 'ClickRequestGift',
    clickRequestCantRequest: 'ClickRequestCantRequest',
    clickRequestOverRequested: 'ClickRequestOverRequested',
    clickRequestInactiveUser: 'ClickRequestInactiveUser',
    clickRequestNewProduct: 'ClickRequestNewProduct',
    getPoints: 'HowToGetPoints',
    publishFirstGift: 'PublishFirstGift',
    clickPreviewRequest: 'ClickPreviewRequest',
    editProfile: 'EditProfile',
    request: 'RequestGift',
    requestedAndChat: 'RequestedAndChat',
    showRequest: 'ShowRequest',
    showLeftRequest: 'ShowLeftRequest',
    showRightRequest: 'ShowRightRequest',
    clickRequestProfile: 'ClickRequestProfile',
    clickDiscardRequest: 'ClickDiscardRequest',
    discardRequest: 'DiscardRequest',
    clickRequestChat: 'ClickRequestChat',
    acceptRequest: 'AcceptRequest',
    acceptedRequestClickChat: 'AcceptedRequestClickChat',
    blockedRequests: 'BlockedRequests',
    approveRequests: 'ApproveRequests',
  }),
  wishProcess: group('WishProcess', {
    clickOfferFromMyList: 'ClickOfferFromMyList',
    clickGiftFromMyList: 'ClickGiftFromMyList',
    clickOfferNewGift: 'ClickOfferNewGift',
    offerNewGift: 'OfferNewGift',
    clickPreviewOffer: 'ClickPreviewOffer',
    editGift: 'EditGift',
    offer: 'OfferGift',
    showOffer: 'ShowOffer',
    showLeftOffer: 'ShowLeftOffer',
    showRightOffer: 'ShowRightROffer',
    clickOfferDetails: 'ClickOfferDetails',
    clickDiscardOffer: 'ClickDiscardOffer',
    discardOffer: 'DiscardOffer',
    clickOfferChat: 'ClickOfferChat',
    clickRequestOfferedGift: 'ClickRequestOfferedGift',
    requestOfferedGift: 'RequestOfferedGift',
    acceptedOfferedGiftClickChat: 'AcceptedOfferedGiftClickChat',
  }),
  shipping: group('Shipping', {
    open: 'ShippingOpen',
    blog: 'ShippingBlog',
  }),
  premium: group('Premium', {
    keys: 'PremiumKeys',
    keysBuy: 'PremiumKeysClickBuy',
    keysBuySuccess: 'PremiumKeysBuySuccess',
    keysNo: 'PremiumKeysClickNo',
    donations: 'PremiumDonations',
    donationsBuy: 'PremiumDonationsClickBuy',
    donationsBuySuccess: 'PremiumDonationsBuySuccess',
    donationsNo: 'PremiumDonationsClickNo',
    terms: 'PremiumClickTerms',
    buyCancel: 'PremiumBuyCancel',
  }),
};
