import {IS_IPHONE} from '@/platform/device';
import {OpportunitiesViewController} from './OpportunitiesViewController';

type PostToOpen = {opportunityId: string; focusOnReply?: boolean};

export function showPosts(oppIds: string[]) {
  const title = oppIds.length === 1 ? 'One New Opportunity' : `${oppIds.length} New Opportunities`;
  return OpportunitiesViewController.showOpportunities({oppIds, load: true}, title);
}

/** On Android a post stands in the feed, alone. */
export const openPost = ({opportunityId, focusOnReply = false}: PostToOpen) =>
  IS_IPHONE
    ? OpportunitiesViewController.showOpportunity({isoID: opportunityId, focusOnReply})
    : showPosts([opportunityId]);
