import path from 'node:path';
import {defineConfig} from 'vitest/config';

export default defineConfig({
  root: path.resolve(import.meta.dirname, '../..'),
  resolve: {alias: {'@': path.resolve(import.meta.dirname, '../..')}},
  test: {
    include: ['tests/phone/**/*.phone.ts'],
    // The service counts the demo's days from its own today, which has to be the app's as well.
    env: {TZ: 'America/New_York'},
    experimental: {fsModuleCache: true, fsModuleCachePath: '.cache/units'},
    testTimeout: 600_000, // only what is broken waits for it
    hookTimeout: 60_000,
    retry: 1, // as with the journeys
    dangerouslyIgnoreUnhandledErrors: true, // the phone itself counts them among its faults
  },
});
