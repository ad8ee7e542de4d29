/*
 * Tracks whether a smart file has a link and asks the web page to publish the file when it needs
 * one. `create` only sends the command; the later URL event runs `load`, which refreshes the flow
 * and settles the status as ready or failed. `onPublish` runs both after the command and after
 * that refresh.
 */
import {useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';

/** Creates the link of a smart file. The file gets the link when the web page that shows it has published it. */
export function useFlowLink(flowId: string, onPublish?: () => void) {
  const flow = FlowController.getFlowWithId(flowId);
  const [status, setStatus] = useState<'none' | 'creating' | 'ready' | 'failed'>(flow?.flowUrl ? 'ready' : 'none');

  const load = async () => {
    setStatus('creating');
    await FlowController.refreshFlow({flowId});
    // The flow is read again here because `flow` was looked up at render, before the refresh.
    setStatus(FlowController.getFlowWithId(flowId)?.flowUrl ? 'ready' : 'failed');
  };

  useAppEvent(EVENT.FLOW._GENERATE_OR_UPDATE_URL, async () => {
    await load();
    onPublish?.(); // the project now lists the file as sent
  });
  // The status is read through the updater, so an error that arrives after 'ready' or 'failed'
  // leaves it alone.
  useAppEvent(EVENT.FLOW._SERVER_ERROR, () => setStatus(shown => (shown === 'creating' ? 'none' : shown)));

  const create = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'flow_link_created', {
      status: flow?.status,
      microservice: 'mobile',
      '2fa': flow?.configuration?.requireAuthentication ? 'on' : 'off',
    });
    setStatus('creating');
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {isSharingDraft: flow?.isDraft});
    injectJavaScript(FlowBuilderCommands.publishFlow());
    onPublish?.();
  };
  return {flow, status, create, load};
}
