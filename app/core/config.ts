/**
 * The settings of the build, explained in SETTINGS.md. They are compiled into the bundle, which
 * works only where each is read by its full name.
 */
const given = {
  API: process.env.EXPO_PUBLIC_API,
  STATUS_URL: process.env.EXPO_PUBLIC_STATUS_URL,
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL,
  PICTURES_URL: process.env.EXPO_PUBLIC_PICTURES_URL,
  SHORT_LINKS_URL: process.env.EXPO_PUBLIC_SHORT_LINKS_URL,
  LINK_HOST: process.env.EXPO_PUBLIC_LINK_HOST,
  UNIVERSAL_LINK_HOST: process.env.EXPO_PUBLIC_UNIVERSAL_LINK_HOST,
  CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID,
  CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET,
  GUEST_TOKEN: process.env.EXPO_PUBLIC_GUEST_TOKEN,
  RECOVERY_PROBE: process.env.EXPO_PUBLIC_RECOVERY_PROBE,
  MIXPANEL_TOKEN: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN,
  GOOGLE_CLIENT_IOS: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_IOS,
  GOOGLE_CLIENT_WEB: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_WEB,
  GOOGLE_CLIENT_WEB_DEV: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_WEB_DEV,
  APP_ID: process.env.EXPO_PUBLIC_APP_ID,
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID,
  HELP_EMAIL: process.env.EXPO_PUBLIC_HELP_EMAIL,
  WAITING_LIST_URL: process.env.EXPO_PUBLIC_WAITING_LIST_URL,
};
type Settings = Record<keyof typeof given, string>;

/** Values that work with the local back-end, which also stands in for the other addresses. */
const development = (api: string): Settings => ({
  API: api,
  STATUS_URL: `${api}/status-server`,
  WEB_URL: `${api}/web`,
  PICTURES_URL: `${api}/pictures`,
  SHORT_LINKS_URL: `${api}/short-links`,
  LINK_HOST: 'enlaces.yorbel.example',
  UNIVERSAL_LINK_HOST: 'yorbel.example',
  CLIENT_ID: '2',
  CLIENT_SECRET: 'developmentdevelopmentdevelopmentdevelop',
  GUEST_TOKEN: 'invitados',
  RECOVERY_PROBE: '0000',
  MIXPANEL_TOKEN: '00000000000000000000000000000000',
  GOOGLE_CLIENT_IOS: 'ios.development',
  GOOGLE_CLIENT_WEB: 'web.development',
  GOOGLE_CLIENT_WEB_DEV: 'web.development',
  APP_ID: 'com.yorbel.app',
  APP_STORE_ID: '1000000000',
  HELP_EMAIL: 'ayuda@yorbel.example',
  WAITING_LIST_URL: `${api}/web/lista-de-espera`,
});

/** A release build must have been given every setting; other builds fill in those for development. */
export function settingsOf(values: Partial<Settings>, isRelease: boolean): Settings {
  // The browser's build talks to the back-end that serves it.
  const isServed = values.API === 'origin';
  const api = isServed
    ? (globalThis.location?.origin ?? '')
    : values.API || 'http://localhost:4000';
  const defaults = development(api);
  const isGiven = (name: string) => Boolean(values[name as keyof Settings]);
  const missing = Object.keys(defaults).filter((name) => !isGiven(name));
  if (isRelease && !isServed && missing.length) {
    const names = missing.map((name) => `EXPO_PUBLIC_${name}`).join(', ');
    throw new Error(`This release was built without these settings: ${names}`);
  }
  const own = Object.fromEntries(Object.entries(values).filter(([name]) => isGiven(name)));
  return { ...defaults, ...own, API: api };
}

const isRelease = process.env.NODE_ENV === 'production';
const settings = settingsOf(given, isRelease);

/** Turns on the logger and the developer menu, and leaves Firebase and Facebook out. */
const isDev = process.env.EXPO_PUBLIC_DEV === 'true';

export const appSettings = {
  onboarding: { enable: true, version: 'OB1' },
  emails: { help: settings.HELP_EMAIL },
  waitingListUrl: settings.WAITING_LIST_URL,
  stores: {
    android: `market://details?id=${settings.APP_ID}`,
    // The time keeps the store's page from coming out of a cache.
    ios: `https://apps.apple.com/es/app/id${settings.APP_STORE_ID}?mt=8&i=${Date.now()}`,
    iosRating: `itms-apps://apps.apple.com/app/id${settings.APP_STORE_ID}?action=write-review`,
  },
};

export const config = {
  isDev,
  /** The back-end is a test server. */
  isServerDev: process.env.EXPO_PUBLIC_SERVER_DEV === 'true',
  /** Runs against the local back-end: in development, and in the browser's tests. */
  isLocal: !isRelease || given.API === 'origin',
  projectName: 'Yorbel',
  yellowBox: false,
  version: { version: '1.6.4' },
  api: {
    url: settings.API,
    clientId: settings.CLIENT_ID,
    clientSecret: settings.CLIENT_SECRET,
    /** What a guest signs in with. */
    guestToken: settings.GUEST_TOKEN,
    /** Stands in for the password when asking the back-end to mail a recovery code. */
    recoveryProbe: settings.RECOVERY_PROBE,
  },
  status: { url: settings.STATUS_URL },
  webUrl: settings.WEB_URL,
  /** Where the pictures of the categories lie. */
  picturesUrl: settings.PICTURES_URL,
  /** Stands for a deed, which has no picture of its own. */
  actionsCategoryPicture: `${settings.PICTURES_URL}/categories/actions-photo.jpg`,
  mixPanelToken: settings.MIXPANEL_TOKEN,
  google: {
    ios: settings.GOOGLE_CLIENT_IOS,
    web: isDev ? settings.GOOGLE_CLIENT_WEB_DEV : settings.GOOGLE_CLIENT_WEB,
  },
  persistence: { active: true, version: '1.1.0', prefix: 'yorbel:', forcePurge: false },
  links: {
    deep: 'yorbel://yorbel/',
    pureDeepLink: `https://${settings.LINK_HOST}/`,
    securePureDeepLink: `http://${settings.LINK_HOST}/`,
    universal: `https://${settings.UNIVERSAL_LINK_HOST}/yb/`,
  },
  shortLinks: {
    url: settings.SHORT_LINKS_URL,
    appId: settings.APP_ID,
    appStoreId: settings.APP_STORE_ID,
  },
  settings: appSettings,
};
