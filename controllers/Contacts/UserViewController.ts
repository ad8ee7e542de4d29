import {interactWithPhone, onUserInteraction} from './contactActions';
import {createStandaloneContact, editContact} from './contactForm';
import {openRemoveUserFromWorkspaceModal, openUserModal, openUserModalWithPresetUserEdited} from './userSheets';

/** Opens what concerns people: their forms and their sheets. */
export const UserViewController = {
  createStandaloneContact,
  editContact,
  openUserModal,
  openUserModalWithPresetUserEdited,
  openRemoveUserFromWorkspaceModal,
  onUserInteraction,
  interactWithPhone,
};
