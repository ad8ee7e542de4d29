/*
 * Combines showing a like on a post with sending it. Both steps look the post up by its id when
 * they run, and do nothing if it isn't there.
 */
import {runInAction} from 'mobx';
import {Log} from '@/core/Log';
import {sendLatest} from '@/core/sendLatest';
import {OpportunitiesController} from './OpportunitiesController';

function show(postId: string, isLiked: boolean) {
  const post = OpportunitiesController.getISO(postId);
  // A missing `isLiked` counts as not liked. Without this check, showing the same state twice
  // would change the count twice.
  if (!post || !!post.isLiked === isLiked) return;
  runInAction(() => {
    post.isLiked = isLiked;
    post.likesCount = Math.max(0, (post.likesCount ?? 0) + (isLiked ? 1 : -1));
  });
}

/** Shows the like at once, and undoes it if the request fails. */
export const chooseLike = sendLatest<string>({
  show,
  async send(postId, isLiked) {
    const post = OpportunitiesController.getISO(postId);
    // Both methods are called without their object, so they can't depend on `this`.
    const {likeOpportunity, unlikeOpportunity} = OpportunitiesController;
    if (post) await (isLiked ? likeOpportunity : unlikeOpportunity)(post);
  },
  onFailure: (_postId, error) => Log.log('A like was not saved', error),
});
