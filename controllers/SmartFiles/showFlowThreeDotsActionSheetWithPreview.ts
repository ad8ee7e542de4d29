import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {flowMenuSections} from './flowMenuSections';

interface FlowMenu {
  flowId: string;
  /** The analytics page from which it opens. */
  page: string;
  extraData: {
    /** The file may hold changes that the client does not see. */
    isDirty?: boolean;
    source?: string;
  };
}

/** The menu of a smart file, outside its builder. */
export async function showFlowThreeDotsActionSheetWithPreview({flowId, page, extraData}: FlowMenu) {
  const flow = FlowController.instance.getFlowWithId(flowId);
  if (!flow) return;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'smart_file_actions', {
    source: extraData.source,
  });
  await ActionSheetPresenter.showListPicker({
    title: flow.title,
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'flow_action_sheet', pageName: 'Flow Action Sheet Screen'},
    getSections: () => flowMenuSections(flow, page, extraData.isDirty),
  });
}
