/*
 * Loads a file once per mount and works out how the web page should open it. A copy that the app
 * already holds gives the action on the first render; otherwise the action comes with the loaded
 * file. The status then moves from 'loading' to 'ready' or 'failed'. It stays 'loading' if the
 * file is handed to `onOtherCompany`, because the caller then replaces the screen.
 */
import {useState} from 'react';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {isWebViewLoaded} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FlowStatus} from '@/constants/FlowStatus';
import {SmartFileLoadTiming} from '@/controllers/SmartFileBuilder/SmartFileLoadTiming';
import type {LoadedFlow, SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {isOfOtherOwnCompany} from '@/controllers/SmartFiles/showFlow';
import {DatadogLogger} from '@/core/DatadogLogger';
import {IntercomController} from '@/core/IntercomController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/**
 * A draft with a sending time doesn't count: {status: DRAFT, scheduledToBeSent: '2030-03-05'}
 * gives false, so it doesn't open in the editor.
 */
const isDraft = ({status, scheduledToBeSent}: LoadedFlow) => status === FlowStatus.DRAFT && !scheduledToBeSent;

function openingOf(flow: LoadedFlow, {webviewAction}: SmartFileScreenData) {
  const member = UserController.getConnectedUser();
  const systemUserType = 'systemUserType' in member ? member.systemUserType : undefined;
  const user = {systemUserType, companyId: CompanyController.getConnectedCompanyId()};
  return webviewAction({flow, user, activeMode: flow.flowType === 'public_flow'});
}

interface OpenedFlow {
  flowId: string | null;
  /** Whether the file opens in the editor, because it's a draft. */
  isEdit: boolean;
  /**
   * Missing until there's a file to open, either the app's copy or the loaded one.
   */
  action?: WebViewAction;
}

/** If the app already has a copy of the file, the web page opens it while the new version loads. */
export function useFlowLoad(data: SmartFileScreenData, onOtherCompany: () => void) {
  const {originalFlowId, getEntity, isPreview = false, flowAnalyticsParams} = data;
  // A new file has no id yet, so the time stands in for it. State keeps the same value across
  // renders, which lets the start, the later change of id and the stop refer to one load.
  const [loadingIdentifier] = useState(() => originalFlowId ?? String(Date.now()));
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [opened, setOpened] = useState<OpenedFlow>(() => {
    const known = originalFlowId ? FlowController.getFlowWithId(originalFlowId, true) : undefined;
    // Without a copy, the file is taken to be editable unless it's a preview. `show` corrects this
    // once the real status is known.
    if (!known) return {flowId: originalFlowId, isEdit: !isPreview};
    return {flowId: originalFlowId, isEdit: !isPreview && isDraft(known), action: openingOf(known, data)};
  });

  // A function, because the web page may finish loading between two events. Each event then
  // reports the state at its own moment.
  const facts = () => ({webview_loaded: String(isWebViewLoaded()), ...flowAnalyticsParams});
  const track = (type: string, action: string, more = {}) =>
    QNAnalyticsController.newTrackWithProperties(type, action, {...more, ...facts()});

  const show = (flow: LoadedFlow) => {
    const isEdit = !isPreview && isDraft(flow);
    if (isEdit) IntercomController.instance.logEventWrapped('flow_builder_edit_draft');
    if (!originalFlowId) SmartFileLoadTiming.updateLoadingSmartFileId(flow.id, loadingIdentifier);
    // The default is evaluated only if there's no action yet. An existing action keeps its
    // identity, since a new object would make the screen's effect close the file in the web page.
    // `isEdit` is still replaced, so an outdated draft copy is corrected.
    setOpened(({action = openingOf(flow, data)}) => ({flowId: flow.id, isEdit, action}));
    setStatus('ready');
    DatadogLogger.log('flow backend loaded waiting for webview', 'Info', facts());
    track(ANALYTICS_EVENT_NAMES._SUCCESS, 'flow_loading_success');
    track(ANALYTICS_EVENT_NAMES._ACTION, 'smart_file_loaded', {status: flow.status});
  };

  useOnMount(() => {
    SmartFileLoadTiming.declareLoadingSmartFileStarted(loadingIdentifier, flowAnalyticsParams);
    return () => SmartFileLoadTiming.stopLoadingSmartFileTimeout(loadingIdentifier, flowAnalyticsParams);
  });

  useOnMount(async () => {
    DatadogLogger.log('loading flow updateFlow start', 'Info', facts());
    try {
      const flow = await getEntity();
      DatadogLogger.log('loading flow getEntity end', 'Info', facts());
      // The check applies only if the caller can open the file again. In that case `show` is
      // skipped, and no success is tracked.
      if (data.openAgain && isOfOtherOwnCompany(flow)) onOtherCompany();
      else show(flow);
    } catch (error) {
      Log.error('The smart file did not load', error);
      DatadogLogger.log('loading flow error', 'Error', facts());
      setStatus('failed');
      track(ANALYTICS_EVENT_NAMES._ERROR, 'flow_loading_error', {cause: JSON.stringify(error)});
    }
  });

  return {...opened, status};
}
