/*
 * Builds the press handlers of a flow's card, one to open the flow and one for its menu. It calls
 * no React hooks, and `void` discards what the controllers return.
 */
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {showFlowThreeDotsActionSheetWithPreview} from '@/controllers/SmartFiles/showFlowThreeDotsActionSheet';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';

interface CardOfFlow {
  flow: NonRealmFlow;
  workspaceId?: string;
  page: string;
}

export const useMiniFlow = ({flow, workspaceId, page}: CardOfFlow) => ({
  onFlowPress: () => void showFlow({flowId: flow.id, workspaceId, isOpeningStandaloneFile: true}),
  onThreeDotsPress: () =>
    void showFlowThreeDotsActionSheetWithPreview({flowId: flow.id, page, extraData: {isDirty: true, source: 'mini'}}),
});
