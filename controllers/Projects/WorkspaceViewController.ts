import {withInstance} from '@/core/withInstance';
import {showWorkspaceModal, showWorkspaceWithJsonData, showWorkspaceWithJustId} from './openProject';
import {onThreeDotsClicked} from './projectMenu';
import {openEditProjectScreen, openMoveWorkspaceToStageScreen} from './projectMenuActions';
import {getRelatedWorkspacesListData} from './relatedWorkspaces';

/** Opens projects, from whatever the caller has of them, and their menu. */
export const WorkspaceViewController = withInstance({
  showWorkspaceWithJustId,
  showWorkspaceWithJsonData,
  showWorkspaceModal,
  onThreeDotsClicked,
  openMoveWorkspaceToStageScreen,
  openEditProjectScreen,
  getRelatedWorkspacesListData,
});
