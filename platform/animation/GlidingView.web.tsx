import {View, type ViewStyle} from 'react-native';
import {isMotionReduced} from './isMotionReduced';
import type * as Types from './types';

const gliding = {transitionProperty: 'transform', transitionDuration: isMotionReduced() ? '0ms' : '300ms'} as ViewStyle;

export const GlidingView: Types.GlidingView = ({translateY, style, ...props}) => (
  <View {...props} style={[style, gliding, {transform: [{translateY}]}]} />
);
