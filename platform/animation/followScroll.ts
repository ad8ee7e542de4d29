import {Animated} from 'react-native';
import type {FollowScroll} from './types';

/** The value moves on the screen's own thread, whatever the script is doing. */
export const followScroll: FollowScroll = (offset, listener) =>
  Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {
    useNativeDriver: true,
    listener: event => listener((event.nativeEvent as {contentOffset: {y: number}}).contentOffset.y),
  });
