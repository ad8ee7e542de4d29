/*
 * Gathers the actions of the project screen from their modules into one object, so that screens
 * need a single import. It adds no logic or state of its own.
 */
import {addParticipant, openTeamMembersSelection} from './addParticipant';
import {pushAttachToWorkspace, showAttachToWorkspace} from './attachProject';
import {pushAttachUserTo, showAttachUserTo} from './attachUser';
import {showEmptyProjectDialogWithCallback, showEmptyWSDialog} from './emptyProject';
import {
  openLazyProjectCancelScheduleActionSheet,
  openProjectCancelScheduleActionSheet,
} from './openCancelScheduledSend';
import {openFeedEmailStats} from './openFeedEmailStats';
import {openFeedMessage} from './openFeedMessage';
import {showTasksListModal} from './projectSheets';

/**
 * The keys are the function names themselves, so renaming a function in its module changes what
 * callers must use here.
 */
export const ProjectViewController = {
  showEmptyProjectDialogWithCallback,
  showEmptyWSDialog,
  pushAttachToWorkspace,
  showAttachToWorkspace,
  showTasksListModal,
  openTeamMembersSelection,
  openFeedEmailStats,
  openFeedMessage,
  openProjectCancelScheduleActionSheet,
  openLazyProjectCancelScheduleActionSheet,
  addParticipant,
  showAttachUserTo,
  pushAttachUserTo,
};
