// What the phones' builds are made from. SETTINGS.md explains the settings.
require('./scripts/release').checkSettings();

const {
  EXPO_PUBLIC_APP_ID: appId = 'com.yorbel.app',
  EXPO_PUBLIC_LINK_HOST: linkHost = 'enlaces.yorbel.example',
  EXPO_PUBLIC_UNIVERSAL_LINK_HOST: universalHost = 'yorbel.example',
  FACEBOOK_APP_ID: facebookId = '0',
  FACEBOOK_CLIENT_TOKEN: facebookToken = 'development',
  GOOGLE_MAPS_KEY: mapsKey = 'development',
  GOOGLE_IOS_URL_SCHEME: googleScheme = 'com.googleusercontent.apps.development',
  FIREBASE_IOS: firebaseIos = './scripts/phones/GoogleService-Info.plist',
  FIREBASE_ANDROID: firebaseAndroid = './scripts/phones/google-services.json',
  BUILD_NUMBER: buildNumber = '1',
  UPDATES_URL: updatesUrl,
  UPDATES_CERTIFICATE: updatesCertificate,
} = process.env;

const brand = './app/assets/brand';
const red = '#F20143';
const location = 'Yorbel usa tu ubicación para mostrarte los regalos y deseos que tienes cerca.';

module.exports = {
  name: 'Yorbel',
  slug: 'yorbel',
  scheme: 'yorbel',
  version: '1.6.4',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  icon: `${brand}/icon.png`,
  runtimeVersion: { policy: 'appVersion' },
  // Only scripts signed by the certificate's owner are ever run.
  updates:
    updatesUrl && updatesCertificate
      ? {
          url: updatesUrl,
          checkAutomatically: 'NEVER',
          codeSigningCertificate: updatesCertificate,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }
      : { enabled: false },
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    googleServicesFile: firebaseIos,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${linkHost}`, `applinks:${universalHost}`],
    // The phone's own buttons and pages speak the application's language.
    infoPlist: { CFBundleDevelopmentRegion: 'es', CFBundleLocalizations: ['es'] },
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    // The kits of Firebase and Facebook ask for them, but nothing here uses them.
    blockedPermissions: [
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    googleServicesFile: firebaseAndroid,
    adaptiveIcon: { foregroundImage: `${brand}/icon-foreground.png`, backgroundColor: red },
    // One for each: within a filter, Android takes any host with any path.
    intentFilters: [{ host: linkHost }, { host: universalHost, pathPrefix: '/yb/' }].map(
      (place) => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', ...place }],
      }),
    ),
  },
  // Draws again only what has changed, without a `memo` in the source.
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', lang: 'es', favicon: `${brand}/icon.png` },
  plugins: [
    'expo-asset',
    'expo-font',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-apple-authentication',
    'expo-iap',
    'expo-updates',
    'expo-video',
    ['expo-notifications', { icon: `${brand}/message-icon.png`, color: red }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // Nothing here asks for it, but the store wants a text for whatever the kits could ask for.
        motionUsagePermission: 'Yorbel no usa los datos de movimiento de tu teléfono.',
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission:
          'Yorbel usa la cámara para las fotos de tus regalos, tus deseos y tu perfil.',
        photosPermission:
          'Yorbel usa las fotos que elijas para tus regalos, tus deseos y tu perfil.',
        microphonePermission: false,
      },
    ],
    [
      'expo-splash-screen',
      {
        backgroundColor: red,
        image: `${brand}/splash-logo.png`,
        // Android shows no more than a circle 192 wide.
        imageWidth: 180,
        ios: {
          image: `${brand}/splash.png`,
          resizeMode: 'cover',
          enableFullScreenImage_legacy: true,
        },
      },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/messaging',
    '@react-native-firebase/crashlytics',
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }],
    [
      'react-native-fbsdk-next',
      {
        appID: facebookId,
        clientToken: facebookToken,
        displayName: 'Yorbel',
        scheme: `fb${facebookId}`,
        advertiserIDCollectionEnabled: false,
        iosUserTrackingPermission: false,
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey }],
    // Neither Apple Pay nor Google Pay is on offer.
    ['@stripe/stripe-react-native', { merchantIdentifier: '', enableGooglePay: false }],
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBCrashlytics',
            'RNFBMessaging',
            'react-native-maps',
          ],
          enableSceneSupport: true,
        },
      },
    ],
  ],
};
