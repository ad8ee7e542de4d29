import * as ImagePicker from 'expo-image-picker';
import {showAlert} from '../dialogs';
import {openSystemSettings} from '../permissions';

/** After a member has denied it twice, a phone doesn't ask any more, and they can only allow it in the settings. */
export async function mayUseCamera() {
  const before = await ImagePicker.getCameraPermissionsAsync();
  const {granted} = await ImagePicker.requestCameraPermissionsAsync();
  if (!granted && !before.canAskAgain) {
    showAlert('Quillnest can’t use your camera', 'You can allow access in your phone’s settings.', [
      {text: 'Not now', style: 'cancel'},
      {text: 'Open settings', onPress: openSystemSettings},
    ]);
  }
  return granted;
}
