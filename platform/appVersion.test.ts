/*
 * Fails when the version constants differ from the app's config; `versionCode` becomes a string
 * because `buildNumber` is one.
 */
import {expect, test} from 'vitest';
import config from '../app.config.js';
import {appVersion, buildNumber} from './appVersion';

test('the browser reports the version that is built', () => {
  expect([appVersion, buildNumber]).toEqual([config.version, String(config.android.versionCode)]);
});
