/** A font file as the bundler hands it out: a number on phones, an address on the web. */
export type FontFile = number | string;
declare const require: (file: string) => FontFile;

/** The text's styles, under the family names that the theme uses. */
export const textFonts = {
  'HKGrotesk-Light': require('@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf'),
  'HKGrotesk-LightItalic': require('@expo-google-fonts/hanken-grotesk/400Regular_Italic/HankenGrotesk_400Regular_Italic.ttf'),
  'HKGrotesk-Regular': require('@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf'),
  'HKGrotesk-Italic': require('@expo-google-fonts/hanken-grotesk/400Regular_Italic/HankenGrotesk_400Regular_Italic.ttf'),
  'HKGrotesk-Medium': require('@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf'),
  'HKGrotesk-MediumItalic': require('@expo-google-fonts/hanken-grotesk/500Medium_Italic/HankenGrotesk_500Medium_Italic.ttf'),
  'HKGrotesk-SemiBold': require('@expo-google-fonts/hanken-grotesk/600SemiBold/HankenGrotesk_600SemiBold.ttf'),
  'HKGrotesk-SemiBoldItalic': require('@expo-google-fonts/hanken-grotesk/600SemiBold_Italic/HankenGrotesk_600SemiBold_Italic.ttf'),
  'HKGrotesk-Bold': require('@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf'),
  'HKGrotesk-BoldItalic': require('@expo-google-fonts/hanken-grotesk/700Bold_Italic/HankenGrotesk_700Bold_Italic.ttf'),
};

export const iconFonts = { YorbelIcons: require('./fonts/icons.ttf') };
