import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {openEditScreen} from '@/navigation/openEditScreen';
import {interactWithPhone, onUserInteraction} from './contactActions';
import {createContact, createStandaloneContact, editContact, interactWithUser} from './contactForm';
import {showTOSBlockingScreen, showTOSWebScreen, showYearInReviewPage} from './termsScreens';
import {openRemoveUserFromWorkspaceModal, openUserModal, openUserModalWithPresetUserEdited} from './userSheets';

/** Opens what concerns people: their forms and sheets, and the member's own. */
export const UserViewController = {
  interactWithUser,
  createContact,
  createStandaloneContact,
  editContact,
  openUserModal,
  openUserModalWithPresetUserEdited,
  openRemoveUserFromWorkspaceModal,
  onUserInteraction,
  interactWithPhone,
  openEditProfileScreen,
  openEditScreen,
  showTOSBlockingScreen,
  showTOSWebScreen,
  showYearInReviewPage,
};
