/*
 * Describes the browser as a device with mostly fixed facts; window size and system version are
 * read when asked for.
 */
import {appVersion, buildNumber} from '../appVersion';
import {isIphoneWanted} from './isIphone';
import type {DeviceFacts} from './types';

export const IS_IPHONE = isIphoneWanted;
export const IS_ANDROID = !IS_IPHONE;
export const isPadOrTv = false;

export const windowSize = () => ({width: window.innerWidth, height: window.innerHeight});

const facts: DeviceFacts = {
  version: appVersion,
  buildNumber,
  bundleId: 'com.quillnest.app',
  applicationName: 'Quillnest',
  get systemVersion() {
    // "Android 14" gives "14", and "iPhone OS 17_4" gives "17_4", with the underscore. Without a
    // match it is empty.
    return navigator.userAgent.match(/(?:Android|OS|Windows NT) ([\d._]+)/)?.[1] ?? '';
  },
  model: 'Browser',
  apiLevel: 34,
};

export const deviceFacts = () => facts;

export const deviceId = async () => crypto.randomUUID();

export const isEmulator = async () => false;
