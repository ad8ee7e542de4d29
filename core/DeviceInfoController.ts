/*
 * Answers questions about the device and the installed app from the platform's device facts, and
 * builds the user agent from them.
 */
import {deviceFacts, deviceId, isEmulator} from '@/platform/device';
import {Globals} from './Globals';

export class DeviceInfoController {
  static getVersionWrapper = () => deviceFacts().version;
  static getBuildNumberWrapper = () => deviceFacts().buildNumber;
  static getReadableVersionWrapper = () => `${deviceFacts().version}.${deviceFacts().buildNumber}`;
  static getSystemVersionWrapper = () => deviceFacts().systemVersion;
  static getModelWrapper = () => deviceFacts().model;
  static getAPILevelSyncWrapper = () => deviceFacts().apiLevel;
  static getBundleIdWrapper = () => deviceFacts().bundleId;
  static getUniqueIdWrapper = deviceId;
  static isEmulatorWrapper = isEmulator;
  /**
   * Matches "iPhone 14 Pro" and the numbers 15 to 19, but not a plain "iPhone 14".
   */
  static getHasDynamicIslandsWrapper = () => /iPhone (14 Pro|1[5-9])/.test(deviceFacts().model);

  static getApplicationNameWrapper() {
    // The fixed name serves for test builds, and for a production build whose facts contain no
    // name.
    return (Globals.IS_PROD_ENV && deviceFacts().applicationName) || 'Quillnest';
  }

  /**
   * With version 4.2 and build number 17, the part after the slash is "4.2.17".
   */
  static getUserAgentWrapper() {
    return `${DeviceInfoController.getApplicationNameWrapper()}/${DeviceInfoController.getReadableVersionWrapper()}`;
  }
}
