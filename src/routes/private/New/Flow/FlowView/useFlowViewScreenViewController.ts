/*
 * Joins loading, project lookup and closing into the one object that the file's screen works with.
 * `useFlowLoad` gives the id, status and action; once the status is 'ready', the stored file gives
 * the project id for `useFlowProject`. The returned functions read the file from the store when
 * they're called, so they see later changes of status. `close` also leaves a mark that
 * `isFlowValid` reads.
 */
import {useEffect, useRef} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript, isWebViewLoaded, WebViewController} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from '@/controllers/SmartFiles/flowAnalytics';
import {informParticipants} from '@/controllers/SmartFiles/informParticipants';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {showShareSelector} from '@/controllers/SmartFiles/showShareSelector';
import {AnalyticsController} from '@/core/AnalyticsController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useFlowLoad} from './useFlowLoad';
import {useFlowProject} from './useFlowProject';

export function useFlowViewScreenViewController(componentId: string, data: SmartFileScreenData) {
  const {isModal, isPreview, isOnboarding, isOpeningStandaloneFile, createType, openAgain} = data;

  const leave = (source: string) =>
    isModal ? NavigationAdapter.asyncDismissModal(componentId, source) : NavigationAdapter.pop(componentId);
  // A ref, because the mark must be readable at once and setting it needn't cause a render.
  const isClosing = useRef(false);
  const close = () => {
    isClosing.current = true;
    AnalyticsController.log(FlowAnalyticsEventTypes.action(FlowAnalyticsEvents.backButtonFromBuilder()));
    void leave('ZXZ12');
  };

  // `openAgain` waits until `leave` has finished, so the second opening doesn't overlap with the
  // closing of this screen.
  const {flowId, status, isEdit, action} = useFlowLoad(data, async () => {
    await leave('ZXZ12');
    openAgain?.();
  });
  const getFlow = () => (flowId ? FlowController.getFlowWithId(flowId, true) : undefined);
  // Passing undefined turns the lookup off. Previews don't need a project, and before 'ready'
  // there may be no stored file to take the id from.
  const workspace = useFlowProject(isPreview || status !== 'ready' ? undefined : getFlow()?.workspaceId);

  useOnMount(() => {
    const page = isOnboarding ? 'your_personalized_template' : 'flow_view';
    const type = isOnboarding ? 'customized_template' : 'default';
    const properties = {type, webview_loaded: String(isWebViewLoaded()), page, ...data.flowAnalyticsParams};
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'smart_file', properties);
  });
  // The cleanup closes the file when the screen unmounts or the action is replaced. This relies on
  // `useFlowLoad` keeping the first action: a new object for the same file would close it while
  // it's still on screen.
  useEffect(() => {
    if (!action || isPreview) return;
    return () => WebViewController.closeFlow(action);
  }, [action, isPreview]);

  const attachToEmail = () => {
    if (!flowId) return;
    // A file opened on its own has no email waiting for it, so the member picks how to share it
    // and this screen stays. Otherwise the composer is told of the choice, and the modal closes
    // without waiting for the listeners.
    if (isOpeningStandaloneFile) {
      void showShareSelector({componentId, workspaceId: getFlow()?.workspaceId, flowId, createType});
      return;
    }
    void AppEventBus.asyncEmit(EVENT.COMPOSER._FILE_CHOSEN, {type: 'flow', data: {flowId}});
    NavigationAdapter.dismissModal(componentId, 'ZXZ13');
  };

  return {
    flowId,
    status,
    isEdit,
    action,
    workspace,
    getFlow,
    /** Whether clients have the file, or will get it at a scheduled time. */
    isWithClients() {
      // A draft scheduled for 10:00 gives true, a plain draft gives false, and a file that isn't
      // in the store gives false.
      const flow = getFlow();
      return !!flow && (!flow.isDraft || !!flow.scheduledToBeSent);
    },
    /**
     * Whether the file can be shown. While it loads, a missing file doesn't count as deleted. A file that the member
     * has just deleted stays visible until the screen has closed.
     */
    isFlowValid() {
      // With the file gone from the store, 'loading' gives true, 'ready' gives false, and 'ready'
      // after `close` gives true. A failed load gives false even while closing.
      const isDeleted = status === 'ready' && flowId && !FlowController.isFlowValid(flowId);
      return status !== 'failed' && (!isDeleted || isClosing.current);
    },
    titleCtaText: isOpeningStandaloneFile ? 'SHARE' : 'ATTACH',
    close,
    attachToEmail,
    informParticipantsByEmail: () => flowId && void informParticipants({componentId, flowId, createType}),
    triggerEmailSending: () => injectJavaScript(FlowBuilderCommands.checkFlowValidityAndPublish()),
  };
}

export type FlowScreen = ReturnType<typeof useFlowViewScreenViewController>;
