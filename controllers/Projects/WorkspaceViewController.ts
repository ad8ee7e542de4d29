import {BaseController} from '@/model/controllers/BaseController';
import {showWorkspaceModal, showWorkspaceWithJsonData, showWorkspaceWithJustId} from './openProject';
import {onThreeDotsClicked} from './projectMenu';
import {openEditProjectScreen, openMoveWorkspaceToStageScreen} from './projectMenuActions';
import {getRelatedWorkspacesListData} from './relatedWorkspaces';

/** Opens projects, from whatever the caller has of them, and their menu. */
export class WorkspaceViewController extends BaseController {
  private static _instance?: WorkspaceViewController;

  static get instance() {
    WorkspaceViewController._instance ??= new WorkspaceViewController();
    return WorkspaceViewController._instance;
  }

  showWorkspaceWithJustId = showWorkspaceWithJustId;
  showWorkspaceWithJsonData = showWorkspaceWithJsonData;
  showWorkspaceModal = showWorkspaceModal;

  static onThreeDotsClicked = onThreeDotsClicked;
  static openMoveWorkspaceToStageScreen = openMoveWorkspaceToStageScreen;
  static openEditProjectScreen = openEditProjectScreen;
  static getRelatedWorkspacesListData = getRelatedWorkspacesListData;
}
