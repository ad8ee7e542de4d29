import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Globals} from '@/core/Globals';
import {buildConfiguration} from '@/platform/buildConfiguration';

/** Only a debug build has to ask the device whether it is an emulator. */
export async function fillGlobals() {
  const {apiUrl, isProdEnv, isDebug, isSimulator, webClientId} = buildConfiguration;
  Object.assign(Globals, {API_URL: apiUrl, IS_PROD_ENV: isProdEnv, IS_DEBUG: isDebug});
  Globals.FIREBASE_WEB_CLIENT_ID = webClientId;
  // The user agent depends on `IS_PROD_ENV`, so it has to be read after that is set.
  Globals.USER_AGENT = DeviceInfoController.getUserAgentWrapper();
  Globals.IS_SIMULATOR = isSimulator || (isDebug && (await DeviceInfoController.isEmulatorWrapper()));
}
