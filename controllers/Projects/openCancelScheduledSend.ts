import {removeFlowScheduledSend} from '@/model/controllers/FlowController';
import {deleteWorkspaceFeedItem} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface ScheduledSend {
  /** Removes it from the server. Without it nothing is there yet. */
  cancelScheduleSend?(): unknown;
  /** What the opener does on its own side, before that. */
  onRemove?(): unknown;
  /** Of the smart file that the letter carries. */
  flowId?: string;
}

interface ScheduledLetter extends Omit<ScheduledSend, 'cancelScheduleSend'> {
  workspaceId?: string;
  feedItemId?: string;
}

const _openProjectCancelScheduleActionSheet = (data: ScheduledSend) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CancelScheduleActionSheet}, data);

/** Asks before a letter is taken back that would go out later. Its smart file stays in the project. */
export const openProjectCancelScheduleActionSheet = ({workspaceId, feedItemId, onRemove, flowId}: ScheduledLetter) =>
  _openProjectCancelScheduleActionSheet({
    flowId,
    onRemove,
    cancelScheduleSend() {
      if (workspaceId && feedItemId) void deleteWorkspaceFeedItem({workspaceId, feedItemId, isLoudDelete: true});
      else if (flowId) removeFlowScheduledSend({flowId, isLoudDelete: true});
    },
  });

/** For a time that was chosen but not sent to the server yet. */
export const openLazyProjectCancelScheduleActionSheet = ({onRemove, flowId}: ScheduledSend) =>
  _openProjectCancelScheduleActionSheet({onRemove, flowId});
