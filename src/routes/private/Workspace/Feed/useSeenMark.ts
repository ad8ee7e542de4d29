import {useEffect} from 'react';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {afterAnimations} from '@/platform/animation/afterAnimations';

/** What the member has had on the screen counts as seen. */
export function useSeenMark(workspaceId: string, feedItem: NonRealmFeedItem) {
  useEffect(() => {
    void afterAnimations().then(() => WorkspaceController.instance.markSingleFeedItemAsSeen(workspaceId, feedItem));
  }, [workspaceId, feedItem]);
}
