/*
 * Opens the screen for editing the member's account details, or shows an alert and returns
 * undefined if no connected user's id is available.
 */
import {Screens} from '@/constants/Screens';
import {UserController} from '@/model/controllers/UserController';
import {openEditScreen} from '@/navigation/openEditScreen';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';

export function openEditProfileScreen() {
  if (!UserController.getConnectedUserID()) {
    showAlert('Houston, We have problem', '\nThere was an issue retrieving your info. Please try again later');
    return;
  }
  const {_BACK, _SAVE} = Screens.EDIT_PROFILE;
  return openEditScreen({name: PrivateRoutes.EditProfile, title: 'Account details', backId: _BACK, saveId: _SAVE});
}
