import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {flowMenuSections} from './flowMenuSections';

/** The functions that an open builder adds to its file's menu. */
export interface FlowMenuActions {
  /** Undoes the changes that clients can't see yet. If it is set, the menu offers this instead of deleting the file. */
  onClear?(): void;
  onDelete?(): void;
}

export interface FlowMenu {
  flowId: string;
  page: string;
  actions?: FlowMenuActions;
  extraData: {
    /** Whether the file may have changes that clients can't see yet. */
    isDirty?: boolean;
    source?: string;
    /** Shows the published file, or the latest changes, in the builder that is already open. */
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

/** The menu outside of the builder. It can delete the file, and opens the preview as a separate screen. */
export const showFlowThreeDotsActionSheetWithPreview = ({
  flowId,
  page,
  extraData,
}: Pick<FlowMenu, 'flowId' | 'page' | 'extraData'>) => showFlowThreeDotsActionSheet({flowId, page, extraData});
