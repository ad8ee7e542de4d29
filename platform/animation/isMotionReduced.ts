import {AccessibilityInfo} from 'react-native';

let isReduced = false;
const setReduced = (value: boolean) => {
  isReduced = value;
};
void AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);

/** Whether the member has asked the system for less motion. Views then only fade. */
export const isMotionReduced = () => isReduced;
