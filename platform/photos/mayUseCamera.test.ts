/*
 * Checks when `mayUseCamera` offers the way to the system settings. The permission calls are
 * mocked, and the alerts and opened settings are read from the Node versions of those modules.
 */
import * as ImagePicker from 'expo-image-picker';
import {expect, test, vi} from 'vitest';
import {shownAlerts} from '../dialogs/index.node';
import {systemSettings} from '../permissions/index.node';
import {mayUseCamera} from './mayUseCamera';

vi.mock('expo-image-picker', () => ({getCameraPermissionsAsync: vi.fn(), requestCameraPermissionsAsync: vi.fn()}));

const refused = (canAskAgain: boolean) => ({granted: false, canAskAgain}) as ImagePicker.CameraPermissionResponse;

test('a member who has denied the use of the camera can open the settings when the phone no longer asks', async () => {
  vi.mocked(ImagePicker.requestCameraPermissionsAsync).mockResolvedValue(refused(false));

  // The request answers `canAskAgain: false` both times, so only the state before it can decide
  // whether an alert appears.
  vi.mocked(ImagePicker.getCameraPermissionsAsync).mockResolvedValue(refused(true));
  expect(await mayUseCamera()).toBe(false);
  expect(shownAlerts).toEqual([]); // the member has just refused

  vi.mocked(ImagePicker.getCameraPermissionsAsync).mockResolvedValue(refused(false));
  expect(await mayUseCamera()).toBe(false);
  shownAlerts[0].buttons.at(-1)?.onPress?.();
  expect(systemSettings.timesOpened).toBe(1);
});
