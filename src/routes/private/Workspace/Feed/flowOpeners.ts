import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {showFlowThreeDotsActionSheetWithPreview} from '@/controllers/SmartFiles/showFlowThreeDotsActionSheet';
import {notices} from '@/navigation/notices';

interface MentionedFlow {
  flowId: string;
  title?: string | null;
  workspaceId: string;
  isThere: boolean;
}

/** Opens a smart file from the feed. The feed may still mention files that have been deleted. */
export function openFlow({flowId, title, workspaceId, isThere}: MentionedFlow) {
  if (isThere) void showFlow({flowId, workspaceId, isOpeningStandaloneFile: true});
  else notices.error(`${title} was deleted and can’t be accessed`);
}

export const openFlowMenu = (flowId: string) =>
  void showFlowThreeDotsActionSheetWithPreview({flowId, page: ANALYTICS_PAGES.FEED, extraData: {isDirty: true}});
