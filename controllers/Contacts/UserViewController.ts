import {interactWithPhone, onUserInteraction} from './contactActions';
import {createStandaloneContact, editContact} from './contactForm';
import {openRemoveUserFromWorkspaceModal, openUserModal, openUserModalWithPresetUserEdited} from './userSheets';

/** Opens the forms and sheets for contacts. */
export const UserViewController = {
  createStandaloneContact,
  editContact,
  openUserModal,
  openUserModalWithPresetUserEdited,
  openRemoveUserFromWorkspaceModal,
  onUserInteraction,
  interactWithPhone,
};
