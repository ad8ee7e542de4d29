/*
 * Folds its content by moving one shared value between 0 and 1, which drives opacity and height
 * together: at 0.5, a `maxHeight` of 200 gives 100.
 */
import {useEffect} from 'react';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {isMotionReduced} from './isMotionReduced';
import {UNFOLDING} from './timing';
import type * as Types from './types';

export const CollapsibleView: Types.CollapsibleView = ({isOpen, maxHeight, style, ...props}) => {
  const progress = useSharedValue(isOpen ? 1 : 0);
  useEffect(() => {
    const duration = isMotionReduced() ? 0 : UNFOLDING.duration;
    progress.value = withTiming(isOpen ? 1 : 0, {duration, easing: Easing.bezier(...UNFOLDING.easing)});
  }, [isOpen, progress]);
  const unfolded = useAnimatedStyle(() => ({opacity: progress.value, maxHeight: progress.value * maxHeight}));
  // `unfolded` comes last, so `style` can't override the animated height and opacity.
  return <Animated.View {...props} aria-hidden={!isOpen} style={[{overflow: 'hidden'}, style, unfolded]} />;
};
