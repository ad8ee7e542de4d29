/*
 * Builds the menu, preview and edit handlers for one smart file. They read the builder's state and
 * the file at the moment of the press, so the result can be created before either is ready. Some
 * actions run in the web page by injected commands, and others open native sheets that get the
 * callbacks they need from here.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {ScheduleSendCommands} from '@/bridge/ScheduleSendCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ViewState} from '@/constants/ViewState';
import {enterEditMode} from '@/controllers/SmartFileBuilder/enterEditMode';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {sendWithLoadingOverlay} from '@/controllers/SmartFileBuilder/sendWithLoadingOverlay';
import {showInternalFlowPreview} from '@/controllers/SmartFiles/builderModals';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from '@/controllers/SmartFiles/flowAnalytics';
import {
  type FlowMenuActions,
  showFlowThreeDotsActionSheet,
} from '@/controllers/SmartFiles/showFlowThreeDotsActionSheet';
import {AnalyticsController} from '@/core/AnalyticsController';
import {getFlowWithId} from '@/model/controllers/flow/lookup';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {rootStore} from '@/stores/rootStore';

const {getSmartFileBuilderData: get, setSmartFileBuilderData: set} = SmartFileBuilderBridge;

interface Builder {
  componentId: string;
  flowId: string | null;
  close(): void;
}

export function builderMenus({componentId, flowId, close}: Builder) {
  /** Covers the screen until the web page reports that the file is no longer scheduled. */
  const cancelScheduleSend = async () => sendWithLoadingOverlay(ScheduleSendCommands.cancelScheduleSend(), {flowId});

  /** The preview uses the builder's web page, so the builder waits until the preview closes. */
  const preview = async (isActiveRevision = false) => {
    // This has to come before the preview opens, because the preview takes over the web page.
    rootStore.webviewStore.setDummyWebViewMode(componentId);
    await showInternalFlowPreview(flowId ?? '', isActiveRevision);
    // Runs after the preview has closed. It leaves edit mode and shows the progress circle again,
    // since the page has to load its own content once more.
    set(flowId, {viewState: ViewState.Loading, isForceEdit: false});
  };
  const onPreviewPress = (isActiveRevision?: boolean) => {
    AnalyticsController.log(FlowAnalyticsEventTypes.action(FlowAnalyticsEvents.previewFlow()));
    void preview(isActiveRevision);
  };

  // `actions` is spread after `onDelete`, so a caller could replace the default, which closes the
  // screen after a deletion.
  const showMenu = (source: string, isDirty: boolean, actions: FlowMenuActions = {}) =>
    void showFlowThreeDotsActionSheet({
      flowId: flowId ?? '',
      page: 'flow_view',
      actions: {onDelete: close, ...actions},
      extraData: {isDirty, source, onPreviewPress},
      onRemoveScheduleToBeSent: () =>
        ActionSheetPresenter.showActionSheetOverlay(
          {screen: PrivateRoutes.CancelScheduleActionSheet},
          {flowId: flowId ?? '', cancelScheduleSend},
        ),
    });

  return {
    onPreviewPress,

    /** If clients already have the file, the member can undo unpublished changes in this menu. */
    onThreeDotsPress() {
      const {isDirty} = get(flowId);
      // The undo entry needs unpublished changes and a file that isn't a draft. A draft with
      // changes therefore gets the menu without it.
      const isChanged = isDirty && !getFlowWithId(flowId ?? '', true)?.isDraft;
      const onClear = () => injectJavaScript(FlowBuilderCommands.flowClearAction());
      showMenu('builder', isDirty, isChanged ? {onClear} : {});
    },
    // The responses have nothing unsaved, so `isDirty` is passed as false.
    onThreeDotsPressOnResponses: () => showMenu('responses', false),

    onNavigateToEdit() {
      // A scheduled file can't be edited right away: a sheet offers to cancel the schedule or to
      // open the preview instead. A file that isn't found counts as not scheduled and goes to edit
      // mode.
      if (!getFlowWithId(flowId ?? '', true)?.scheduledToBeSent) return enterEditMode(flowId);
      void ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.CancelScheduleFlowActionSheet},
        {cancelScheduleSend, onPreview: () => preview()},
      );
    },
  };
}
