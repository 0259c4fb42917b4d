/** From midnight to midnight in Spain: the days when the application wears green. */
const greenDays = { after: 1637276400000, before: 1638226800000 };

export type Gradient = readonly [string, string, ...string[]];
const gradient = (...colors: Gradient) => colors;

/** The palette of an application that starts at `now`, in milliseconds. */
export function paletteAt(now: number) {
  const isGreen = now > greenDays.after && now < greenDays.before;
  const red = isGreen ? '#2E8B57' : '#F93045';
  const redFaded = isGreen ? 'rgba(46, 139, 87, 0.2)' : 'rgba(249, 48, 69, 0.2)';
  const black = '#333333';
  const totalblack = '#000';
  const darkgray = '#888888';
  const darkergray = '#898989';
  const gray = '#EEEEEE';
  const darkiergray = '#D6D6D6';
  const lightgray = '#F2F2F2';
  const lightergray = '#F4F5F7';
  const white = '#FFFFFF';
  const orange = '#FF8B24';
  const pink = '#CC0085';

  return {
    // Greys
    black,
    darkblack: '#000000',
    totalblack,
    darkgray,
    darkergray,
    gray,
    darkygray: '#E6E6E6',
    darkiergray,
    lightgray,
    lightergray,
    white,
    whiteFadded: 'rgba(255, 255, 255, 0.5)',

    // The brand
    primary: '#f64e59',
    red,
    lighterRed: isGreen ? '#35a164' : '#FA3D42',
    redFaded,
    lightRed: '#ffedf1',
    lightRed1: '#fde9ed',
    lightyRed: '#fa6b79',
    accent: '#ff2824',

    // Who gives is orange, who receives is pink
    orange,
    orangeLight: '#FEA358',
    orangeFaded: 'rgba(255, 139, 36, 0.2)',
    pink,
    pinkLight: '#D5379D',
    pinkFaded: 'rgba(205, 0, 131, 0.2)',
    green: '#18CEA7',
    greenFaded: 'rgba(24, 206, 167, 0.2)',
    blue: '#0073E8',
    yellow: 'rgb(255, 193, 19)',
    gold: '#ffdf33',
    greenFriday: '#2E8B57',
    lighterGreenFriday: '#35a164',
    fadedGreenFriday: 'rgba(46, 139, 87, 0.2)',

    // Gradients
    flatRed: gradient('#F20143', '#F20143'),
    redGradient: isGreen ? gradient('#3bb16f', '#28784b') : gradient('#FF5F47', '#F20143'),
    lightRedGradient: isGreen ? gradient('#bce9d0', '#81d5a6') : gradient('#ffefed', '#fee6ec'),
    redLighterGradient: isGreen ? gradient('#3bb16f', '#246e45') : gradient('#FE5647', '#F93045'),
    goldGradient: gradient('#ffdf33', red),
    blurGradient: gradient('#FFF', '#ffffff00', '#ffffff00', '#FFF'),

    // What they are used for
    background: white,
    tabBarBackground: white,
    border: gray,
    /** The circle about an item's place. */
    map: { stroke: red, fill: redFaded },
    disabled: '#cacaca',
    foreground: '#212121',
    alterForeground: '#707070',
    inverseForeground: white,
    secondaryForeground: '#bcbcbc',
    hintForeground: '#969696',
    alterBackground: '#f2f2f2',
    neutralBackground: '#f2f2f2',
    neutral: '#f2f2f2',
    overlayBackground: '#00000057',
    fadedBackground: '#e5e5e5',
    faded: '#e5e5e5',
    icon: '#c2c2c2',
    info: '#19bfe5',
    warning: '#feb401',
    danger: '#ed1c4d',
    success: '#00a651',
    twitter: '#41abe1',
    google: '#e94335',
    facebook: '#3b5998',
    alert: { error: red, success: 'rgb(131, 226, 199)', info: 'rgb(132, 195, 200)' },

    /** Each is a style name of texts too. */
    text: {
      accent: red,
      base: black,
      black,
      darkgray,
      darkergray,
      // Not the palette's colour of that name, which is too pale to read.
      darkygray: darkgray,
      darkiergray,
      error: red,
      hint: gray,
      inverse: white,
      lightgray,
      lightergray,
      secondary: darkgray,
      totalBlack: totalblack,
      orange,
      pink,
      white,
    },
  };
}

export const Colors = paletteAt(Date.now());
