import { AccessibilityInfo } from 'react-native';

let isStill = false;
const set = (isOn: boolean) => {
  isStill = isOn;
};
AccessibilityInfo.isReduceMotionEnabled().then(set);
AccessibilityInfo.addEventListener('reduceMotionChanged', set);

/** How long something large moves: not at all for members who have set their phone to less motion. */
export const moving = (duration: number) => (isStill ? 0 : duration);
