import {AccessibilityInfo} from 'react-native';

let isReduced = false;
const setReduced = (value: boolean) => {
  isReduced = value;
};
void AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);

/** The member wants things to fade, not to move. */
export const isMotionReduced = () => isReduced;
