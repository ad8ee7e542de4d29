import * as ImagePicker from 'expo-image-picker';
import {showAlert} from '../dialogs';
import {openSystemSettings} from '../permissions';

/** After two refusals a phone does not even ask: only its settings help then. */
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
