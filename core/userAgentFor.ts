/*
 * Composes the user agent text for each platform from the app and system versions.
 */
import {DeviceInfoController} from './DeviceInfoController';
import {Globals} from './Globals';

/**
 * Two to four numbers joined by dots pass unchanged, while "5.1-beta" becomes "0.0.0".
 */
const versionOrZero = (version: string | number) => (/^\d+(\.\d+){1,3}$/.test(String(version)) ? version : '0.0.0');

export function userAgentFor(platform: 'Android' | 'iOS') {
  const app = versionOrZero(DeviceInfoController.getReadableVersionWrapper());
  const system = versionOrZero(DeviceInfoController.getSystemVersionWrapper());
  return platform === 'Android'
    ? `Quillnest/${app} Android/${system} | ${Globals.USER_AGENT}`
    : `Quillnest/${app} CFNetwork/${system} Darwin/${system}`;
}
