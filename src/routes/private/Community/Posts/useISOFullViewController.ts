/*
 * Loads one post for its full screen and gives the view the post, its loading state, two refs and
 * a way to reply. The view must attach the refs to its text input and scroll view, because
 * focusing and scrolling go through them. A successful load is tracked, marked as watched and, if
 * the screen was opened for replying, followed by focus on the input.
 */
import {useRef} from 'react';
import type {ScrollView, TextInput} from 'react-native';
import {OpportunitiesController} from '@/controllers/Community/OpportunitiesController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

export interface ISOFullViewProps {
  componentId: string;
  data: {isoID: string; focusOnReply?: boolean};
}

/**
 * Milliseconds between the load and the focus, so the input has time to be rendered once the post
 * is there.
 */
const REST_MS = 700;
const page = 'opportunity';

export function useISOFullViewController({isoID, focusOnReply}: ISOFullViewProps['data']) {
  const input = useRef<TextInput>(null);
  const scroller = useRef<ScrollView>(null);
  // Kept in a ref so that a reload doesn't take the focus again, and so that changing it causes no
  // render.
  const wantsFocus = useRef(focusOnReply);
  useOnMount(() => QNAnalyticsController.startScreen('Opportunity detail view'));

  const {
    data: post,
    status,
    reload,
  } = useLoaded(async () => {
    const loaded = await OpportunitiesController.fetchISO(isoID);
    // Turns an empty result into a rejection, so it takes the same path as a failed request and
    // the steps below don't run.
    if (!loaded) throw new Error('The post did not load');
    QNAnalyticsController.newTrackWithProperties('load', page, {page, opp_type: loaded.opportunityType ?? ''});
    OpportunitiesController.watchedOpp(isoID);
    if (wantsFocus.current) setTimeout(() => input.current?.focus(), REST_MS);
    // Cleared after a successful load, so a first attempt that fails still leaves the focus to the
    // retry.
    wantsFocus.current = false;
    return loaded;
  }, [isoID]);

  return {
    post,
    status,
    reload,
    input,
    page: scroller,

    /** Resolves with false if the reply wasn't sent. The member has then already been told. */
    async reply(text: string) {
      if (!post) return false;
      const properties = {page, opp_type: post.opportunityType ?? ''};
      QNAnalyticsController.newTrackWithProperties('action', 'post_reply', properties);
      try {
        await OpportunitiesController.postCommentOnIso(post, text);
      } catch {
        // The failure ends here as false; callers needn't catch anything from the posting call.
        return false;
      }
      // Waits briefly so that the new comment can be laid out before scrolling to the end. The
      // result doesn't wait for it.
      setTimeout(() => scroller.current?.scrollToEnd(), 300);
      return true;
    },
  };
}
