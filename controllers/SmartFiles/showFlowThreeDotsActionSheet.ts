import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {flowMenuSections} from './flowMenuSections';

/** What an open builder adds to the menu of its file. */
export interface FlowMenuActions {
  /** Offered in place of the deletion: takes back what clients do not see yet. */
  onClear?(): void;
  /** Runs once the file is deleted. */
  onDelete?(): void;
}

export interface FlowMenu {
  flowId: string;
  /** The analytics page from which it opens. */
  page: string;
  actions?: FlowMenuActions;
  extraData: {
    /** The file may hold changes that the client does not see. */
    isDirty?: boolean;
    source?: string;
    /** Shows the file, as published or as it is now, where it is open already. */
    onPreviewPress?(isPublished: boolean): void;
  };
  onRemoveScheduleToBeSent?(): unknown;
}

export async function showFlowThreeDotsActionSheet(menu: FlowMenu) {
  const flow = FlowController.getFlowWithId(menu.flowId);
  if (!flow) return;
  const {source} = menu.extraData;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'smart_file_actions', {source});
  await ActionSheetPresenter.showListPicker({
    title: flow.title,
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'flow_action_sheet', pageName: 'Flow Action Sheet Screen'},
    getSections: () => flowMenuSections(flow, menu),
  });
}

/** Outside the builder: the file can be deleted, and its preview opens as a screen of its own. */
export const showFlowThreeDotsActionSheetWithPreview = ({
  flowId,
  page,
  extraData,
}: Pick<FlowMenu, 'flowId' | 'page' | 'extraData'>) => showFlowThreeDotsActionSheet({flowId, page, extraData});
