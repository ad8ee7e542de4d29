import {useEffect, useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {useLatestCallback} from '@/src/app/Components/useLatestCallback';

/** A file gets its link when the page that shows it has published it. */
export function useFlowLink(flowId: string, onPublish?: () => void) {
  const flow = FlowController.instance.getFlowWithId(flowId);
  const [status, setStatus] = useState<'none' | 'creating' | 'ready' | 'failed'>(flow?.flowUrl ? 'ready' : 'none');

  const load = useLatestCallback(async () => {
    setStatus('creating');
    await FlowController.instance.refreshFlow({flowId});
    setStatus(FlowController.instance.getFlowWithId(flowId)?.flowUrl ? 'ready' : 'failed');
  });

  useEffect(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.FLOW._GENERATE_OR_UPDATE_URL, async () => {
      await load();
      onPublish?.(); // the project shows it among what was sent
    });
    return () => subscription.remove();
  }, [load, onPublish]);
  useEffect(() => {
    const refusals = AppEventBus.instance.addListener(EVENT.FLOW._SERVER_ERROR, () =>
      setStatus(shown => (shown === 'creating' ? 'none' : shown)),
    );
    return () => refusals.remove();
  }, []);

  const create = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'flow_link_created', {
      status: flow?.status,
      microservice: 'mobile',
      '2fa': flow?.configuration?.requireAuthentication ? 'on' : 'off',
    });
    setStatus('creating');
    injectJavaScript(FlowBuilderCommands.publishFlow());
    onPublish?.();
  };
  return {flow, status, create, load};
}
