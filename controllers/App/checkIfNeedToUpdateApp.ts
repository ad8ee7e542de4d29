/*
 * Compares the installed version with the oldest one that the remote config allows, and asks for
 * an update if it is older. A rule with `force` opens a full-screen modal, any other rule an
 * action sheet. An open prompt, an empty config, a whitelisted version or a sufficient version
 * ends the check early, and errors are only logged.
 */
import {compareVersions} from 'compare-versions';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {FirebaseController} from '@/core/FirebaseController';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {rootStore} from '@/stores/rootStore';

/** Comes from the remote config, so that a version with a serious fault can be blocked at any time. */
interface UpdateRule {
  minVersion: string;
  /**
   * Replaces `minVersion` outside production, so a rule can be tried on staging without affecting
   * members.
   */
  minVersionStaging: string;
  force?: boolean;
  /**
   * Matched against the complete version text: '1.0.0' exempts that version alone, not 1.0.1.
   */
  whitelist?: string[];
}

/** Never rejects. */
export async function checkIfNeedToUpdateApp() {
  if (rootStore.sessionStore.isUpdateAppPromptOpen) return;
  try {
    const text = await FirebaseController.getForceUpdateConfig();
    if (!text) return;
    const {minVersion, minVersionStaging, force, whitelist = []}: UpdateRule = JSON.parse(text);
    const oldest = Globals.IS_PROD_ENV ? minVersion : minVersionStaging;
    const installed = DeviceInfoController.getVersionWrapper();
    // Installed 1.0.0 against 1.1.0 gives -1 and goes on, against 1.0.0 it gives 0 and returns. If
    // the rule has no minimum, `compareVersions` throws, and the catch below ends the check
    // without a screen.
    if (whitelist.includes(installed) || compareVersions(installed, oldest) >= 0) return;
    // Looked up after the config has arrived, since two checks can wait for it at the same time.
    if (Navigation.presentationOf(PrivateRoutes.ForceUpdate)) return; // another check has already opened the screen

    await (force ? showForceUpdate(oldest) : showSoftUpdate());
  } catch (error) {
    Log.log('checkIfNeedToUpdate error: ', error);
  }
}

export function showForceUpdate(targetVersion: string) {
  const options = {topBar: {visible: false}, modalPresentationStyle: 'fullScreen' as const};
  const component = {
    name: PrivateRoutes.ForceUpdate,
    id: PrivateRoutes.ForceUpdate,
    passProps: {targetVersion},
    options,
  };
  return NavigationAdapter.showModal({stack: {children: [{component}]}});
}

export const showSoftUpdate = () => ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.SoftUpdate});
