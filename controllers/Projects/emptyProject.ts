import {Log} from '@/core/Log';
import {showAlert} from '@/platform/dialogs';
import {showAttachUserTo} from './attachUser';

/** Shown if the member wants to send something in a project without participants. */
export const showEmptyProjectDialogWithCallback = (onAddParticipant: () => void) =>
  showAlert(
    'Project has no participants',
    "\nYou can't send messages or files in a project without participants. Add a participant in order to send a message or file.",
    [
      {text: 'Cancel', style: 'cancel', onPress: () => Log.log('OK on empty WS clicked')},
      {text: 'Add participant', onPress: onAddParticipant},
    ],
  );

/** Like `showEmptyProjectDialogWithCallback`, with a button that opens the search for contacts. */
export const showEmptyWSDialog = (workspaceId: string) =>
  showEmptyProjectDialogWithCallback(() => void showAttachUserTo({workspaceId, text: 'Add participant'}));
