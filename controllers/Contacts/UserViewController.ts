/*
 * Gathers the functions for contact forms, contact sheets and contact actions in one object, so
 * callers need a single import.
 */
import {interactWithPhone, onUserInteraction} from './contactActions';
import {createStandaloneContact, editContact} from './contactForm';
import {openRemoveUserFromWorkspaceModal, openUserModal, openUserModalWithPresetUserEdited} from './userSheets';

export const UserViewController = {
  createStandaloneContact,
  editContact,
  openUserModal,
  openUserModalWithPresetUserEdited,
  openRemoveUserFromWorkspaceModal,
  onUserInteraction,
  interactWithPhone,
};
