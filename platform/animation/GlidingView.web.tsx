/*
 * Leaves the gliding to the browser, which animates each change of `transform`. Reduced motion is
 * read once, when the module loads.
 */
import {View, type ViewStyle} from 'react-native';
import {isMotionReduced} from './isMotionReduced';
import type * as Types from './types';

const gliding = {transitionProperty: 'transform', transitionDuration: isMotionReduced() ? '0ms' : '300ms'} as ViewStyle;

export const GlidingView: Types.GlidingView = ({translateX = 0, translateY = 0, style, ...props}) => (
  <View {...props} style={[style, gliding, {transform: [{translateX}, {translateY}]}]} />
);
