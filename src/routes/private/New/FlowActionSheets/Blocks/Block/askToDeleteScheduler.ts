import type {ReportedBlock} from '@/bridge/PageReports';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Asks for confirmation, because the session that a client has booked is deleted together with the scheduler. */
export const askToDeleteScheduler = (block: ReportedBlock, onDeletePressed: () => void) =>
  void ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.DeleteConfirmation},
    {
      title: 'Delete block?',
      description: block.isSchedulePageWithFutureMeeting
        ? 'This session will be canceled if you delete the scheduler block and publish the file. Your client will be notified by email.'
        : 'The completed session will be removed from your calendar if you delete the scheduler block and publish the file.',
      acceptText: 'DELETE BLOCK',
      declineText: 'CANCEL',
      onDeletePressed,
      type: block.type,
    },
  );
