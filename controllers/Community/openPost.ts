import {IS_IPHONE} from '@/platform/device';
import {OpportunitiesViewController} from './OpportunitiesViewController';

type PostToOpen = {opportunityId: string; focusOnReply?: boolean};

export function showPosts(oppIds: string[]) {
  const title = oppIds.length === 1 ? 'One New Opportunity' : `${oppIds.length} New Opportunities`;
  return OpportunitiesViewController.showOpportunities({oppIds, load: true}, title);
}

/** An iPhone opens a post in its own screen. Android shows a feed with only this post. */
export const openPost = ({opportunityId, focusOnReply = false}: PostToOpen) =>
  IS_IPHONE
    ? OpportunitiesViewController.showOpportunity({isoID: opportunityId, focusOnReply})
    : showPosts([opportunityId]);
