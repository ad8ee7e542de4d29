import {StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView, animations} from '@/platform/animation';

animations.set('shimmer', {from: {opacity: 1}, to: {opacity: 0.45}});

interface ShimmerProps extends Pick<ViewStyle, 'width' | 'height' | 'marginTop' | 'borderRadius' | 'backgroundColor'> {}

export const Shimmer = ({height = 16, backgroundColor = Colors.GREY._SEVEN, ...size}: ShimmerProps) => (
  <AnimatedView
    animation="shimmer"
    duration={900}
    iterationCount="infinite"
    isAlternating
    style={[styles.bar, {height, backgroundColor, ...size}]}
  />
);

const styles = StyleSheet.create({bar: {borderRadius: 2}});
