/*
 * Folds with a CSS transition: `isOpen` only swaps the styles, and the browser animates between
 * them. Reduced motion is read once, when the module loads, not at each change.
 */
import {View, type ViewStyle} from 'react-native';
import {isMotionReduced} from './isMotionReduced';
import {UNFOLDING} from './timing';
import type * as Types from './types';

const unfolding = {
  overflow: 'hidden',
  transitionProperty: 'max-height, opacity',
  transitionDuration: isMotionReduced() ? '0ms' : `${UNFOLDING.duration}ms`,
  transitionTimingFunction: `cubic-bezier(${UNFOLDING.easing})`,
} as ViewStyle;

export const CollapsibleView: Types.CollapsibleView = ({isOpen, maxHeight, style, ...props}) => (
  <View
    {...props}
    aria-hidden={!isOpen}
    style={[style, unfolding, isOpen ? {opacity: 1, maxHeight} : {opacity: 0, maxHeight: 0}]}
  />
);
