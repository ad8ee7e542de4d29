import {addParticipant, openTeamMembersSelection} from './addParticipant';
import {openArchiveReasons} from './archiveReasons';
import {pushAttachToWorkspace, showAttachToWorkspace} from './attachProject';
import {openWorkspaceRemoveConfirmation} from './deleteProject';
import {openFeedEmailStats} from './openFeedEmailStats';
import {getSortingTypes, moveToStage, showSortBy, showTasksListModal} from './projectSheets';

/** Opens the screens and sheets that act on one project. */
export const ProjectViewController = {
  pushAttachToWorkspace,
  showAttachToWorkspace,
  moveToStage,
  showTasksListModal,
  openTeamMembersSelection,
  openFeedEmailStats,
  addParticipant,
  showSortBy,
  getSortingTypes,
  openArchiveReasons,
  openWorkspaceRemoveConfirmation,
};
