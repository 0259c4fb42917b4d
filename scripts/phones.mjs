// Makes the projects for Android Studio and Xcode anew, into android/ and ios/, and reads in them
// what no phone here can show.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const { status } = spawnSync(
  'node',
  ['node_modules/expo/bin/cli', 'prebuild', '--clean', '--no-install'],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_GIT_STATUS: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
    },
  },
);
if (status !== 0) process.exit(status ?? 1);

const read = (file) => readFileSync(file, 'utf8');
const manifest = read('android/app/src/main/AndroidManifest.xml');
const filters = manifest.split('<intent-filter');
const hosts = filters.map((filter) => filter.split('android:host=').length - 1).filter(Boolean);
const info = read('ios/Yorbel/Info.plist');
const pods = JSON.parse(read('ios/Podfile.properties.json'));
const firebase = JSON.parse(read('firebase.json'))['react-native'];
const schema = JSON.parse(read('node_modules/@react-native-firebase/app/firebase-schema.json'));
// What Gradle asks for the modules to link.
const ask = "--eval require('expo/bin/autolinking') expo-modules-autolinking resolve";
const { stdout: linked } = spawnSync('node', `${ask} --platform android --json`.split(' '), {
  cwd: 'android',
  encoding: 'utf8',
});

const needs = {
  'Android has a filter for each of the two hosts of links': hosts.join() === '1,1',
  'Android asks for no advertising id, nor to draw over other applications': [
    'AD_ID',
    'SYSTEM_ALERT_WINDOW',
  ].every((name) => manifest.includes(`permission.${name}" tools:node="remove"`)),
  // `AboveBars` counts on it.
  'Android draws from edge to edge': /^edgeToEdgeEnabled=true$/m.test(
    read('android/gradle.properties'),
  ),
  "Android links the project's own geocoder":
    read('android/settings.gradle').includes('expoAutolinking.useExpoModules()') &&
    linked.includes('"com.yorbel.geocoder.GeocoderModule"'),
  // The store refuses an application whose kits could ask for what no text explains.
  'iOS says what each permission is for': ['Camera', 'LocationWhenInUse', 'Motion', 'PhotoLibrary']
    .map((name) => `NS${name}UsageDescription`)
    .every((key) => info.includes(key)),
  'iOS starts in a scene': info.includes('EXExpoAppSceneDelegate'),
  'iOS starts Firebase': read('ios/Yorbel/AppDelegate.swift').includes('FirebaseApp.configure()'),
  'iOS links maps statically': pods['ios.forceStaticLinking'].includes('react-native-maps'),
  'Firebase knows what firebase.json sets': Object.keys(firebase).every(
    (name) => name in schema.properties['react-native'].properties,
  ),
};
const missing = Object.keys(needs).filter((name) => !needs[name]);
for (const name of missing) console.error(`Not true any more: ${name}.`);
process.exit(missing.length ? 1 : 0);
