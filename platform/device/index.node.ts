/*
 * Gives fixed facts about a made-up device, so results don't depend on the machine. Only the
 * platform follows the settings.
 */
import {appVersion, buildNumber} from '../appVersion';
import {isIphoneWanted} from './isIphone';
import type {DeviceFacts} from './types';

export const IS_IPHONE = isIphoneWanted;
export const IS_ANDROID = !IS_IPHONE;
export const isPadOrTv = false;

export const windowSize = () => ({width: 390, height: 844});

export const deviceFacts = (): DeviceFacts => ({
  version: appVersion,
  buildNumber,
  bundleId: 'com.quillnest.app',
  applicationName: 'Quillnest',
  systemVersion: '14',
  model: 'Node',
  apiLevel: 34,
});

/**
 * Each call gives another id, so a caller that needs a stable one must keep it.
 */
export const deviceId = async () => crypto.randomUUID();

export const isEmulator = async () => false;
