/*
 * Opens the app's page in the store, through a deep link on devices that aren't iPhones and
 * through a plain address on iPhones.
 */
import {ANDROID_PLAY_STORE} from '@/constants/AppConstants/ANDROID_PLAY_STORE';
import {IOS_APP_STORE} from '@/constants/AppConstants/IOS_APP_STORE';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {IS_IPHONE} from '@/platform/device';
import {DeepLinkingController} from '../App/DeepLinkingController';

export async function openStorePage() {
  if (!IS_IPHONE) {
    const {_GENERIC_URL, _URL} = ANDROID_PLAY_STORE;
    await DeepLinkingController.openExternalDeepLink(_GENERIC_URL, _URL, false);
  } else if (!(await openExternalUrl(IOS_APP_STORE._URL))) {
    // A failed opening shows up as a falsy result, which is only logged, so the caller isn't told.
    Log.error('An error occurred _openQnInAppStore', IOS_APP_STORE._URL);
  }
}
