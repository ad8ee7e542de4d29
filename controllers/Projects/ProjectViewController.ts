import {attachFilesFromLibraryToEmail} from '@/controllers/Composer/filesForLetters';
import {addParticipant, openTeamMembersSelection} from './addParticipant';
import {openArchiveReasons} from './archiveReasons';
import {pushAttachToWorkspace, showAttachToWorkspace} from './attachProject';
import {pushAttachUserTo, showAttachUserTo} from './attachUser';
import {openWorkspaceRemoveConfirmation} from './deleteProject';
import {showEmptyProjectDialogWithCallback, showEmptyWSDialog} from './emptyProject';
import {
  openLazyProjectCancelScheduleActionSheet,
  openProjectCancelScheduleActionSheet,
} from './openCancelScheduledSend';
import {openFeedEmailStats} from './openFeedEmailStats';
import {openFeedMessage} from './openFeedMessage';
import {getSortingTypes, moveToStage, showSortBy, showTasksListModal} from './projectSheets';

/** Opens the screens and sheets that act on one project. */
export const ProjectViewController = {
  showEmptyWSDialog,
  showEmptyProjectDialogWithCallback,
  pushAttachToWorkspace,
  showAttachToWorkspace,
  moveToStage,
  showTasksListModal,
  openTeamMembersSelection,
  openFeedEmailStats,
  openFeedMessage,
  attachFilesFromLibraryToEmail,
  openProjectCancelScheduleActionSheet,
  openLazyProjectCancelScheduleActionSheet,
  addParticipant,
  showAttachUserTo,
  pushAttachUserTo,
  showSortBy,
  getSortingTypes,
  openArchiveReasons,
  openWorkspaceRemoveConfirmation,
};
