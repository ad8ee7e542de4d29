import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FlowStatus} from '@/constants/FlowStatus';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {showWorkspaceWithJsonData} from '@/controllers/Projects/openProject';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {AppEventBus} from '@/core/AppEventBus';
import {noteMade} from '@/core/createOnce';
import {FirebaseController} from '@/core/FirebaseController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {getFlowWithId} from '@/model/controllers/flow/lookup';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {IS_IPHONE} from '@/platform/device';
import {endAddingBlock} from '../addingBlock';
import type {BuilderEvents} from '../BuilderEvent';
import {enterEditMode} from '../enterEditMode';
import {publishFlowMakeDecision} from '../publishFlowMakeDecision';
import {SmartFileBuilderBridge} from '../SmartFileBuilderBridge';
import {SmartFileLoadTiming} from '../SmartFileLoadTiming';
import {selectAgain} from '../selectAgain';
import {sendWithLoadingOverlay} from '../sendWithLoadingOverlay';
import {endContract} from './endContract';
import {pagesFrom} from './pagesFrom';

const {INBOUND, OPEN_EDIT_BLOCK_WARNING_TYPES} = WEBVIEW_API.FLOW;
const {getSmartFileBuilderData: get, setSmartFileBuilderData: set} = SmartFileBuilderBridge;

/** With a slow connection, the page reports that nothing is selected only after these sheets have opened. */
const OPENED_FROM_BAR: number[] = [ViewState.AddComposition, ViewState.PublishConfirm];

const statusOf = (flowId: string | null) => getFlowWithId(flowId ?? '', true)?.status;

/** A file that clients already have is published at once. For a new one, the member first chooses how to share it. */
const validated: BuilderEvents[string] = ({isValid, shouldPublish}, {flowId, attachToEmail}) => {
  if (typeof isValid === 'boolean') set(flowId, {isFlowValidationCheckPassed: isValid});
  if (!isValid || shouldPublish === false) return;
  if (!get(flowId).isForceEdit || statusOf(flowId) === FlowStatus.DRAFT) return attachToEmail();

  sendWithLoadingOverlay(FlowBuilderCommands.publishFlow(), {flowId});
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'flow_republished', {page: 'server'});
};

export const GeneralEvents: BuilderEvents = {
  [INBOUND._LOADED]({tab}, {flowId, flowAnalyticsParams, isEdit, isOnboardingPreCustomizing}) {
    // A page that is loaded again for each screen doesn't report that the contract's screen was closed.
    endContract(flowId);
    const {viewState, isForceEdit} = get(flowId);
    const isFirst = viewState === ViewState.Loading;
    if (isFirst) SmartFileLoadTiming.declareLoadingSmartFileDone(flowId ?? '', flowAnalyticsParams);
    if (isOnboardingPreCustomizing) {
      if (!isFirst) return;
      if (IS_IPHONE) injectJavaScript(FileInteractionCommands.startOnboarding());
      return set(flowId, {viewState: ViewState.OnboardingStart});
    }
    // A page that was reloaded starts with the clients' responses.
    if (tab === 'responses' && isForceEdit) injectJavaScript(FlowBuilderCommands.goToEditTab());
    // The page is in edit mode, but the app isn't: a preview of the same file has ended the edit mode, or the app's
    // record of the file was outdated.
    if (tab === 'edit' && !isForceEdit) return set(flowId, {isForceEdit: true, viewState: ViewState.BottomView});
    if (isFirst) set(flowId, {viewState: isEdit ? ViewState.BottomView : ViewState.Idle});
    else if (isForceEdit) selectAgain(flowId);
  },

  [INBOUND._VALIDATION_ONLY]: validated,
  [INBOUND._VALIDATION_STATUS]: validated,

  [INBOUND._PUBLISH_FLOW](eventData, {flowId, closeWithoutPublish, informParticipantsByEmail}) {
    const {isSharingDraft} = get(flowId);
    set(flowId, {eventData, isSharingDraft: false});
    publishFlowMakeDecision({
      // The project may have been loaded again in the meantime, and then the app's record already says "sent".
      flowStatus: isSharingDraft ? FlowStatus.DRAFT : statusOf(flowId),
      publishType: eventData.publishType,
      setViewState: viewState => set(flowId, {viewState}),
      closeWithoutPublish,
      informParticipantsByEmail,
    });
  },
  /** The clients' changes may also have changed the file's status. */
  [INBOUND._MERGE_FLOW_REVISIONS](_, {flowId}) {
    LoadingViewController.dismissLoading();
    if (flowId) void refreshFlow({flowId});
  },

  [INBOUND.PUBLISH_FLOW._UNSELECT_ALL_DONE](_, {flowId}) {
    if (!OPENED_FROM_BAR.includes(get(flowId).viewState)) set(flowId, {viewState: ViewState.BottomView});
  },
  [INBOUND._IS_DIRTY_FLOW](eventData, {flowId}) {
    set(flowId, {eventData: {...get(flowId).eventData, ...eventData}});
    AppEventBus.syncEmit(EVENT.FLOW._CHANGE_TAKEN);
  },
  [INBOUND._PAGES_LIST]: (eventData, {flowId}) =>
    set(flowId, {...pagesFrom(eventData), viewState: ViewState.PageSelect}),
  [INBOUND._EDIT_FIELD]: (eventData, {flowId}) =>
    set(flowId, {
      block: {...eventData, name: eventData.fieldLabel},
      viewState: ViewState.EditField,
      isEditFieldBarShown: true,
    }),

  [INBOUND._OPEN_EDIT_BLOCK_WARNING]({blockType}, {flowId}) {
    if (blockType?.blockType !== OPEN_EDIT_BLOCK_WARNING_TYPES._CONTRACT) return;
    set(flowId, {viewState: ViewState.EditSignedContract});
  },

  [INBOUND._GO_TO_WORKSPACE](_, {workspace}) {
    if (workspace) void showWorkspaceWithJsonData(workspace, 'flowPayment', {isRecord: true});
  },

  /** The member edits either the file that clients already have, or a copy that the page has created. */
  [INBOUND._NAVIGATE_TO_EDIT]({newSmartFileId}, {flowId, workspace, componentId}) {
    if (!newSmartFileId) return enterEditMode(flowId);
    noteMade(newSmartFileId);
    NavigationAdapter.handOver(componentId);
    void showFlow({flowId: newSmartFileId, workspaceId: workspace?.id, isOpeningStandaloneFile: true});
  },

  [INBOUND.PREVIEW._EXIT]({isInPreview}, {flowId, isOnboardingPreCustomizing}) {
    if (isInPreview?.isInPreview !== true) set(flowId, {viewState: ViewState.BottomView});
    if (isOnboardingPreCustomizing) injectJavaScript(FileInteractionCommands.showFlowAfterOnboarding());
  },

  [WEBVIEW_API.INBOUND._SERVER_ERROR]({type, message, reason}, {flowId, closeSmartFile}) {
    endAddingBlock();
    set(flowId, {isSharingDraft: false});
    LoadingViewController.dismissLoading();
    if (type === 'flow_loaded_error') closeSmartFile();
    void notices.error(message);
    AppEventBus.syncEmit(EVENT.FLOW._SERVER_ERROR);
    FirebaseController.firebaseRecordError(`${type}: ${reason}`);
    const properties = {page: 'Builder', type, reason};
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, 'server_error', properties);
  },
};
