/**
 * Describes the app and its device; facts that are unavailable are empty or 0.
 */
export interface DeviceFacts {
  version: string;
  buildNumber: string;
  bundleId: string;
  applicationName: string;
  systemVersion: string;
  model: string;
  apiLevel: number;
}
