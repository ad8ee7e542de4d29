import {removeFlowScheduledSend} from '@/model/controllers/FlowController';
import {deleteWorkspaceFeedItem} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface ScheduledSend {
  /** Resolves with false if the email will still be sent. Undefined if the server doesn't have it yet. */
  cancelScheduleSend?(): Promise<unknown>;
  /** Called after the member has confirmed, before the request to the server. */
  onRemove?(): unknown;
  onRemoved?(isRemoved: boolean): void;
  flowId?: string;
}

interface ScheduledEmail extends Omit<ScheduledSend, 'cancelScheduleSend'> {
  workspaceId?: string;
  feedItemId?: string;
}

const _openProjectCancelScheduleActionSheet = (data: ScheduledSend) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CancelScheduleActionSheet}, data);

/** The email's smart file stays in the project. */
export const openProjectCancelScheduleActionSheet = ({workspaceId, feedItemId, flowId, ...email}: ScheduledEmail) =>
  _openProjectCancelScheduleActionSheet({
    ...email,
    flowId,
    async cancelScheduleSend() {
      if (workspaceId && feedItemId) return deleteWorkspaceFeedItem({workspaceId, feedItemId, isLoudDelete: true});
      return flowId ? removeFlowScheduledSend({flowId, isLoudDelete: true}) : true;
    },
  });

/** For a chosen time that the server doesn't know yet. */
export const openLazyProjectCancelScheduleActionSheet = ({onRemove, flowId}: ScheduledSend) =>
  _openProjectCancelScheduleActionSheet({onRemove, flowId});
