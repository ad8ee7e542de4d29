import {withInstance} from '@/core/withInstance';
import {showWorkspaceModal, showWorkspaceWithJsonData, showWorkspaceWithJustId} from './openProject';
import {onThreeDotsClicked} from './projectMenu';
import {openMoveWorkspaceToStageScreen} from './projectMenuActions';

/** Opens projects, from whatever the caller has of them, and their menu. */
export const WorkspaceViewController = withInstance({
  showWorkspaceWithJustId,
  showWorkspaceWithJsonData,
  showWorkspaceModal,
  onThreeDotsClicked,
  openMoveWorkspaceToStageScreen,
});
