/*
 * Connects the web page's messages with the builder data of a file and with the native menus and
 * sheets. A message first updates the undo and unsaved-change fields, then the mark that something
 * has changed, and then goes on to `handleBuilderReceivedEvents`. `closeWrapper` reads the same
 * fields to choose between closing, asking and leaving the editor. When the screen unmounts, the
 * mark decides how much of the project is fetched again.
 */
import {useEffect, useRef} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {injectJavaScript} from '@/bridge/WebViewController';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FlowStatus} from '@/constants/FlowStatus';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {handleBuilderReceivedEvents} from '@/controllers/SmartFileBuilder/handleBuilderReceivedEvents';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {reloadProject} from '@/controllers/SmartFiles/reloadProject';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {refreshQuietly} from '@/model/controllers/workspace/focus';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {builderMenus} from './builderMenus';
import {builderSheetEvents} from './builderSheetEvents';
import {useFlowSettings} from './FlowSettingsContext';
import type {FlowScreen} from './useFlowViewScreenViewController';

const {getSmartFileBuilderData, setSmartFileBuilderData, updateNewSmartFileBuilderData} = SmartFileBuilderBridge;
const {_BLOCK_UPDATED, INVOICE} = WEBVIEW_API.FLOW.INBOUND;

/** Messages about changes that don't appear in the undo history: payments and the member's signatures. */
const TELLS_OF_CHANGES: readonly string[] = [_BLOCK_UPDATED, INVOICE._UPDATE_IN_RESPONSES_DONE];

export function useSmartFileBuilderViewController(componentId: string, data: SmartFileScreenData, screen: FlowScreen) {
  const {flowId, isEdit, workspace, getFlow, close, attachToEmail, informParticipantsByEmail} = screen;
  const {isOnboardingPreCustomizing} = useFlowSettings().flowSettings;
  // Editing opens by itself only for drafts outside a preview. For a sent file this is false, and
  // the member has to enter the editor through the menu.
  const isForceEditAllowed = !data.isPreview && isEdit;

  const set = (fields: Parameters<typeof setSmartFileBuilderData>[1]) => setSmartFileBuilderData(flowId, fields);
  // Leaves only the editor: the forced edit state ends, and the page moves to the responses while
  // the screen stays open.
  const closeWithoutPublish = (showResponses?: boolean) => {
    set({isForceEdit: false});
    injectJavaScript(FlowBuilderCommands.goToResponsesTab(showResponses));
    if (flowId) void refreshFlow({flowId}); // payments in the meantime may have completed the file
  };

  // Detects the moment a new file gets its id. Going from no id to 'f' calls the update once; a
  // screen that starts with 'f' never does. Effects run in the order they're declared, so this one
  // comes before the effect that reads the data under the new id.
  const formerId = useRef(data.originalFlowId);
  useEffect(() => {
    if (!formerId.current && flowId) updateNewSmartFileBuilderData(flowId);
    formerId.current = flowId;
  }, [flowId]);
  useEffect(() => {
    // Read before the next line overwrites `isForceEdit`. If it was true, editing is now not
    // allowed and the view state isn't Loading, the page is showing the wrong tab. During Loading
    // no command is sent.
    const {isForceEdit, viewState} = getSmartFileBuilderData(flowId);
    setSmartFileBuilderData(flowId, {isForceEdit: isForceEditAllowed});
    // The app's copy of the file was outdated: it said that the file is a draft. So the web page has opened the editor,
    // and has to switch to the responses.
    const isOutdated = isForceEdit && !isForceEditAllowed && viewState !== ViewState.Loading;
    if (isOutdated) injectJavaScript(FlowBuilderCommands.goToResponsesTab());
  }, [flowId, isForceEditAllowed]);

  // Kept in a ref because it must last for the whole visit without causing renders.
  const isChanged = useRef(false);
  const onClosed = useLatestCallback(() => {
    if (data.isPreview) return;
    if (isChanged.current) void reloadProject();
    else if (screen.isWithClients()) refreshQuietly(); // clients may have signed or paid in the meantime
  });
  // `onClosed` is returned as the cleanup, so it runs when the screen unmounts, not when it
  // mounts.
  useOnMount(() => onClosed);
  useAppEvent(EVENT.APPSTATE._ACTIVE, () => {
    if (flowId && !data.isPreview && screen.isWithClients()) void refreshFlow({flowId});
  });

  const onMessage = (message: PageMessage) => {
    const {actionsStack, isDirty} = message.eventData ?? {};
    // A message without a stack leaves the stored undo state as it was. A stack with both
    // directions unavailable sets it to false.
    if (actionsStack) set({isUndoRedo: !!(actionsStack.isRedoAvailable || actionsStack.isUndoAvailable), actionsStack});
    // The type check lets false through, which is how the page reports that nothing is unsaved. A
    // plain truth test would lose it.
    if (typeof isDirty === 'boolean') set({isDirty});
    const {isUndoRedo, isContractPing} = getSmartFileBuilderData(flowId);
    // Reads the data after this message's own fields were stored. The mark never goes back: if a
    // member edits and then undoes everything, the project is still reloaded on closing.
    isChanged.current ||= isUndoRedo || isContractPing || TELLS_OF_CHANGES.includes(message.eventName);
    handleBuilderReceivedEvents(message, {
      flowId,
      componentId,
      flowAnalyticsParams: data.flowAnalyticsParams,
      isEdit: isForceEditAllowed,
      isOnboardingPreCustomizing,
      workspace,
      attachToEmail,
      closeWithoutPublish,
      informParticipantsByEmail,
      closeSmartFile: close,
    });
  };

  /**
   * Drafts close at once. If clients have the file and the member is editing it, this only leaves the editor. If there
   * are unpublished changes, it asks whether to publish them first.
   */
  const closeWrapper = () => {
    // For a sent file in the editor, isUndoRedo and isDirty both true opens the question; if
    // either is false, the editor is left directly. A file with no known status closes, so the
    // member can't get stuck.
    const {isForceEdit, isUndoRedo, isDirty} = getSmartFileBuilderData(flowId);
    const status = getFlow()?.status;
    if (!status || status === FlowStatus.DRAFT || !isForceEdit) close();
    else if (isUndoRedo && isDirty) set({viewState: ViewState.PublishConfirm});
    else closeWithoutPublish();
  };

  const menus = builderMenus({componentId, flowId, close});
  return {
    onMessage,
    builder: getSmartFileBuilderData(flowId),
    onScreenEvents: menus,
    event: {
      ...builderSheetEvents(flowId),
      onNavigateToEdit: menus.onNavigateToEdit,
      closeWrapper,
      closeWithoutPublish,
      // The bottom bar returns at once, without waiting for the email to be prepared.
      informParticipants() {
        informParticipantsByEmail();
        set({viewState: ViewState.BottomView});
      },
    },
  };
}

export type SmartFileBuilder = ReturnType<typeof useSmartFileBuilderViewController>;
