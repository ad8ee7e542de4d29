import type {FollowScroll} from './types';

/** A browser has no second thread for it. */
export const followScroll: FollowScroll = (offset, listener) => event => {
  const {y} = event.nativeEvent.contentOffset;
  offset.setValue(y);
  listener(y);
};
