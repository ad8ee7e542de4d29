/*
 * Opens the sheets and the preview that a file's menu leads to. A sheet that can change the file
 * gets the work as a callback in its data, so nothing changes until the sheet calls it. Clearing
 * and deleting also ask for a reload of the project.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {FlowController, removeFlowScheduledSend} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {RouteName} from '@/navigation/ScreenProps';
import {reloadProject} from './reloadProject';
import {showExistingFlow} from './showFlow';

interface Named {
  id: string;
  title: string;
}

const showSheet = (screen: RouteName, data: object) => ActionSheetPresenter.showActionSheetOverlay({screen}, data);

export const showFlowPreview = (flowId: string) =>
  showExistingFlow({flowId, isPreview: true, webviewAction: FlowBuilderCommands.goToFlowPreview});

export const openOutsideOfBuilderFlowCancelScheduleActionSheet = (id: string) =>
  showSheet(PrivateRoutes.CancelScheduleActionSheet, {
    flowId: id,
    cancelScheduleSend: () => removeFlowScheduledSend({flowId: id, isLoudDelete: true}),
  });

export const showCreateTemplate = ({id, title}: Named) =>
  showSheet(PrivateRoutes.FlowActionCreateTemplate, {
    id,
    title,
    // The title comes from the sheet, so the template can have another name than the file it is
    // made from.
    onSubmit: (template: {title: string}) => FlowController.createTemplate({id, title: template.title}),
  });

/** Asks whether to undo all changes that clients can't see yet. */
export const showClear = ({id, title}: Named, clear: () => void) =>
  showSheet(PrivateRoutes.FlowActionClear, {
    id,
    title,
    onClear() {
      // The reload starts as soon as `clear` returns and doesn't wait for work that `clear` may
      // have started.
      clear();
      void reloadProject();
    },
  });

export const showDelete = ({id, title}: Named, onDeleted?: () => void) =>
  showSheet(PrivateRoutes.FlowActionDelete, {
    id,
    title,
    flowContainsScheduler: FlowController.getSchedulerContainer(id),
    onDelete: () =>
      FlowController.delete({id}, () => {
        // The caller is told before the reload starts. Both steps depend on
        // `FlowController.delete` calling this callback.
        onDeleted?.();
        void reloadProject();
      }),
  });

export const openInvoiceTour = () => showSheet(PrivateRoutes.InvoiceTour, {isFromMenu: true});
