import {appVersion, buildNumber} from '../appVersion';
import {isIphoneWanted} from './isIphone';
import type {DeviceFacts} from './types';

export const IS_IPHONE = isIphoneWanted;
export const IS_ANDROID = !IS_IPHONE;
export const isPadOrTv = false;

export const windowSize = () => ({width: window.innerWidth, height: window.innerHeight});

export const deviceFacts = (): DeviceFacts => ({
  version: appVersion,
  buildNumber,
  bundleId: 'com.quillnest.app',
  applicationName: 'Quillnest',
  systemVersion: navigator.userAgent.match(/(?:Android|OS|Windows NT) ([\d._]+)/)?.[1] ?? '',
  model: 'Browser',
  apiLevel: 34,
});

export const deviceId = async () => crypto.randomUUID();

export const isEmulator = async () => false;
