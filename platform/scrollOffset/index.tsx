/*
 * Connects a scroll position to the styles of other views through one `Animated.Value`.
 * `LeadingScrollView` writes the position into it on the native side, and `FollowingView` derives
 * opacity and transform from it. Lists take part by rendering `LeadingScrollView` as their scroll
 * component.
 */
import {useMemo} from 'react';
import {Animated} from 'react-native';
import type {Course, FollowingViewProps, LeadingList, LeadingScrollViewProps, ScrollOffset} from './types';

const animated = (offset: ScrollOffset) => offset as Animated.Value;

export const createScrollOffset = (): ScrollOffset => new Animated.Value(0);

export function FollowingView({offset, opacity, translateY, scale, style, ...props}: FollowingViewProps) {
  // Clamping holds the first and last values outside the course, where interpolation would
  // otherwise extrapolate.
  const along = ([places, values]: Course) =>
    animated(offset).interpolate({inputRange: [...places], outputRange: [...values], extrapolate: 'clamp'});
  const transform = [translateY && {translateY: along(translateY)}, scale && {scale: along(scale)}].filter(
    step => step !== undefined,
  );
  // The computed styles come last, so they override the same keys in `style`.
  return <Animated.View {...props} style={[style, opacity && {opacity: along(opacity)}, {transform}]} />;
}

/** Uses the native driver: views follow the scroll even while JavaScript is busy. */
export function LeadingScrollView({offset, onScroll, ...props}: LeadingScrollViewProps) {
  // A new `onScroll` function builds a new event, so callers should keep theirs stable.
  const follow = useMemo(
    () =>
      Animated.event([{nativeEvent: {contentOffset: {y: animated(offset)}}}], {
        useNativeDriver: true,
        listener: event => onScroll?.(event as Parameters<typeof onScroll>[0]),
      }),
    [offset, onScroll],
  );
  return <Animated.ScrollView {...props} onScroll={follow} />;
}

export const leadWithList = (offset: ScrollOffset, listener: (y: number) => void): LeadingList => ({
  onScroll: ({nativeEvent}) => listener(nativeEvent.contentOffset.y),
  renderScrollComponent: props => <LeadingScrollView {...props} offset={offset} />,
});
