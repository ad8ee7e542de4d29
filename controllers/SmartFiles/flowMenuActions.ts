import {EVENT} from '@/constants/AppConstants/EVENT';
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import {AppEventBus} from '@/core/AppEventBus';
import {FlowController, removeFlowScheduledSend} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {RouteName} from '@/navigation/ScreenProps';

interface Named {
  id: string;
  title: string;
}

const showSheet = (screen: RouteName, data: object) => ActionSheetPresenter.showActionSheetOverlay({screen}, data);

const reloadProject = () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);

export const showFlowPreview = (id: string) =>
  openModal({
    name: PrivateRoutes.FlowPreview,
    title: 'Preview',
    passProps: {data: {originalFlowId: id, isModal: true, isPreview: true}},
    closeId: Screens.WORKSPACE_FILE.FLOW.SELECT._CLOSE,
    options: {modalPresentationStyle: 'pageSheet'},
  });

export const openSmartFileConfiguration = (id: string) =>
  openModal({
    name: PrivateRoutes.SmartFileConfigure,
    title: `Configure ${EntityUINames.FILE_SINGLE}`,
    passProps: {smartFileId: id},
    closeId: Screens.NEW.FLOW.CONFIGURE._CLOSE,
    options: {modalPresentationStyle: 'pageSheet'},
  });

export const openOutsideOfBuilderFlowCancelScheduleActionSheet = (id: string) =>
  showSheet(PrivateRoutes.CancelScheduleActionSheet, {
    flowId: id,
    cancelScheduleSend: () => removeFlowScheduledSend({flowId: id, isLoudDelete: true}),
  });

export const showCreateTemplate = ({id, title}: Named) =>
  showSheet(PrivateRoutes.FlowActionCreateTemplate, {
    id,
    title,
    onSubmit: (template: {title: string}) => FlowController.instance.createTemplate({id, title: template.title}),
  });

export const showDelete = ({id, title}: Named) =>
  showSheet(PrivateRoutes.FlowActionDelete, {
    id,
    title,
    flowContainsScheduler: FlowController.instance.getSchedulerContainer(id),
    onDelete: () => FlowController.instance.delete({id}, reloadProject),
  });

export const openInvoiceTour = () => showSheet(PrivateRoutes.InvoiceTour, {isFromMenu: true});
