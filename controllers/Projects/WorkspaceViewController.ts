import {withInstance} from '@/core/withInstance';
import {showWorkspaceModal, showWorkspaceWithJsonData, showWorkspaceWithJustId} from './openProject';
import {onThreeDotsClicked} from './projectMenu';
import {openMoveWorkspaceToStageScreen} from './projectMenuActions';

/** A record of the project, JSON or just its id is enough. */
export const WorkspaceViewController = withInstance({
  showWorkspaceWithJustId,
  showWorkspaceWithJsonData,
  showWorkspaceModal,
  onThreeDotsClicked,
  openMoveWorkspaceToStageScreen,
});
