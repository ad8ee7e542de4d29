/*
 * Lists the projects that share an event and lets the member go from one to another. The sheet
 * receives a function for its rows, and each row carries its own action. Choosing a row reports
 * the choice, shows a notice and loads the project by its id. A failure ends in a message that
 * offers the same attempt again.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TestIds} from '@/constants/TestIds';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {notices} from '@/navigation/notices';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showWorkspaceWithJustId} from './openProject';

/**
 * Holds everything the sheet needs to draw a row, so the sheet needs no access to stages or
 * projects.
 */
export interface RelatedWorkspaceRow {
  title?: string;
  isSelected: boolean;
  stageName: string;
  category: string;
  testID: string;
  /**
   * Returns nothing to wait for: errors are handled inside `open`.
   */
  moveToRelatedWorkspace(): void;
}

async function open(workspaceId: string) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'select_ws', {page: 'related_ws'});
  // Shown before the request, because the project may have to be loaded first.
  notices.success('Opening Workspace...');
  try {
    await showWorkspaceWithJustId(workspaceId);
  } catch (error) {
    Log.error('A related project did not open', error);
    // The retry calls `open` again from the start, so it is also tracked again and can fail and be
    // repeated any number of times.
    notifyFailure(error, 'An error occurred, please try again later.', () => open(workspaceId));
  }
}

/** All projects for the same event, including this one. */
export const getRelatedWorkspacesListData = (workspace: NonRealmWorkspace): RelatedWorkspaceRow[] =>
  workspace.getListOfRelatedWorkspaces().map(({id, name, stageId}, index) => {
    // A project may have no known stage. The row then says 'NOT TRACKED' and has an empty
    // category.
    const stage = PipelineStagesController.getStageById(stageId);
    const isSelected = id === workspace.id;
    return {
      title: name,
      isSelected,
      stageName: stage?.nameCaps ?? 'NOT TRACKED',
      category: stage?.category ?? '',
      testID: `${TestIds.PROJECT.VIEW._RELATED_WORKSPACES_ITEM} - ${index}`,
      // The row of the project that is already open does nothing. `void` drops the promise, which
      // is fine because `open` catches a failed load itself.
      moveToRelatedWorkspace: () => (isSelected ? undefined : void open(id)),
    };
  });

export function openRelatedWorkspacesActionSheet(workspace: NonRealmWorkspace) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'more_project_actions', {
    page: 'more_project_actions',
    type: 'related_ws',
  });
  return ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.RelatedWorkspacesActionSheet},
    {
      type: 'showLightBox',
      analytics: {
        eventName: 'action_sheet',
        pageName: 'Related Workspaces Action Sheet Screen',
      },
      title: `${workspace.getAmountOfRelatedWorkspaces()} Related workspaces`,
      // Passed as a function, so the sheet can ask for the rows again and get the current stages.
      getRelatedWorkspacesListData: () => getRelatedWorkspacesListData(workspace),
    },
  );
}
