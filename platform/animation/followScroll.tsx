/*
 * Ties a scroll view's vertical position to an `Animated.Value` and also reports it to a listener.
 * `followScroll` returns two props: `renderScrollComponent` puts in a scroll view whose native
 * event moves `offset`, and the `onScroll` that this view receives is called from that event's
 * `listener`.
 */
import {type Ref, useMemo} from 'react';
import {Animated, type ScrollView, type ScrollViewProps} from 'react-native';
import type {FollowScroll} from './types';

interface FollowedScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  offset: Animated.Value;
}

function FollowedScrollView({offset, onScroll, ...props}: FollowedScrollViewProps) {
  // Keeps the same event object between renders until `offset` or `onScroll` changes.
  const follow = useMemo(
    () =>
      Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {
        useNativeDriver: true,
        listener: event => onScroll?.(event as Parameters<typeof onScroll>[0]),
      }),
    [offset, onScroll],
  );
  return <Animated.ScrollView {...props} onScroll={follow} />;
}

/** The value moves on the screen's own thread, whatever the script is doing. */
export const followScroll: FollowScroll = (offset, listener) => ({
  onScroll: ({nativeEvent}) => listener(nativeEvent.contentOffset.y),
  renderScrollComponent: props => <FollowedScrollView {...props} offset={offset} />,
});
