import {useEffect, useRef} from 'react';
import {Animated} from 'react-native';
import {isMotionReduced} from './isMotionReduced';
import type * as Types from './types';

export const GlidingView: Types.GlidingView = ({translateY, style, ...props}) => {
  const place = useRef(new Animated.Value(translateY)).current;
  useEffect(() => {
    Animated.timing(place, {toValue: translateY, duration: isMotionReduced() ? 0 : 300, useNativeDriver: true}).start();
  }, [place, translateY]);
  return <Animated.View {...props} style={[style, {transform: [{translateY: place}]}]} />;
};
