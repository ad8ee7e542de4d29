/*
 * Glides to a new offset when `translateX` or `translateY` changes, with an animated value for
 * each. The values start at the first offsets, so the view doesn't glide in when it first appears.
 */
import {useEffect, useRef} from 'react';
import {Animated} from 'react-native';
import {isMotionReduced} from './isMotionReduced';
import type * as Types from './types';

function useGlide(toValue: number) {
  const place = useRef(new Animated.Value(toValue)).current;
  useEffect(() => {
    Animated.timing(place, {toValue, duration: isMotionReduced() ? 0 : 300, useNativeDriver: true}).start();
  }, [place, toValue]);
  return place;
}

export const GlidingView: Types.GlidingView = ({translateX = 0, translateY = 0, style, ...props}) => {
  const transform = [{translateX: useGlide(translateX)}, {translateY: useGlide(translateY)}];
  return <Animated.View {...props} style={[style, {transform}]} />;
};
