import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {showFlowThreeDotsActionSheet} from '@/controllers/SmartFiles/showFlowThreeDotsActionSheet';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';

interface CardOfFlow {
  flow: NonRealmFlow;
  workspaceId?: string;
  page: string;
}

export const useMiniFlow = ({flow, workspaceId, page}: CardOfFlow) => ({
  onFlowPress: () => void showFlow({flowId: flow.id, workspaceId, isOpeningStandaloneFile: true}),
  onThreeDotsPress: () =>
    void showFlowThreeDotsActionSheet({flowId: flow.id, page, extraData: {isDirty: true, source: 'mini'}}),
});
