/*
 * Queues error reports, each with the user and attributes set last and the newest 30 log lines.
 * `setAttributes` replaces the whole set, so a caller has to pass the attributes it wants to keep
 * again.
 */
import {appVersion, buildNumber} from '../appVersion';
import {recentLines} from './recentLines';
import {serviceOutbox} from './serviceOutbox';

const LINES_IN_A_REPORT = 30;

const outbox = serviceOutbox('crash_reports');

let user: string | undefined;
let attributes: Record<string, string> = {};

export const crashReports = {
  setUserId(id: string) {
    user = id;
  },

  setAttributes(given: Record<string, string>) {
    attributes = given;
  },

  recordError(message: string) {
    outbox.add({
      message,
      user,
      attributes,
      version: `${appVersion} (${buildNumber})`,
      at: new Date().toISOString(),
      lines: recentLines().slice(-LINES_IN_A_REPORT),
    });
  },
};
