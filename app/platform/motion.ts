import { AccessibilityInfo } from 'react-native';

let isLess = false;
const set = (isOn: boolean) => {
  isLess = isOn;
};
AccessibilityInfo.isReduceMotionEnabled().then(set);
AccessibilityInfo.addEventListener('reduceMotionChanged', set);

/** Whether the member has set their phone to less motion. */
export const isStill = () => isLess;
/** How long something large moves: then not at all. */
export const moving = (duration: number) => (isLess ? 0 : duration);
