import {removeFlowScheduledSend} from '@/model/controllers/FlowController';
import {deleteWorkspaceFeedItem} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface ScheduledSend {
  /** Removes it from the server, and resolves with false when it still goes out. Without it nothing is there yet. */
  cancelScheduleSend?(): Promise<unknown>;
  /** What the opener does on its own side, before that. */
  onRemove?(): unknown;
  /** What has become of the removal on the server. */
  onRemoved?(isRemoved: boolean): void;
  /** Of the smart file that the letter carries. */
  flowId?: string;
}

interface ScheduledEmail extends Omit<ScheduledSend, 'cancelScheduleSend'> {
  workspaceId?: string;
  feedItemId?: string;
}

const _openProjectCancelScheduleActionSheet = (data: ScheduledSend) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CancelScheduleActionSheet}, data);

/** Asks before a letter is taken back that would go out later. Its smart file stays in the project. */
export const openProjectCancelScheduleActionSheet = ({workspaceId, feedItemId, flowId, ...email}: ScheduledEmail) =>
  _openProjectCancelScheduleActionSheet({
    ...email,
    flowId,
    async cancelScheduleSend() {
      if (workspaceId && feedItemId) return deleteWorkspaceFeedItem({workspaceId, feedItemId, isLoudDelete: true});
      return flowId ? removeFlowScheduledSend({flowId, isLoudDelete: true}) : true;
    },
  });

/** For a time that was chosen but not sent to the server yet. */
export const openLazyProjectCancelScheduleActionSheet = ({onRemove, flowId}: ScheduledSend) =>
  _openProjectCancelScheduleActionSheet({onRemove, flowId});
