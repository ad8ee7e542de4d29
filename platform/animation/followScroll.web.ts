import type {FollowScroll} from './types';

/** A browser has no second thread for it. */
export const followScroll: FollowScroll = (offset, listener) => ({
  onScroll({nativeEvent}) {
    const {y} = nativeEvent.contentOffset;
    offset.setValue(y);
    listener(y);
  },
});
