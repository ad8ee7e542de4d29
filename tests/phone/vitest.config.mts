import path from 'node:path';
import {defineConfig} from 'vitest/config';

export default defineConfig({
  root: path.resolve(import.meta.dirname, '../..'),
  resolve: {alias: {'@': path.resolve(import.meta.dirname, '../..')}},
  test: {
    include: ['tests/phone/**/*.phone.ts'],
    // The dates of the demo data depend on the server's date, so the server and the app need the same time zone.
    env: {TZ: 'America/New_York'},
    experimental: {fsModuleCache: true, fsModuleCachePath: '.cache/units'},
    testTimeout: 600_000, // only failing tests take so long
    hookTimeout: 60_000,
    retry: 1, // like the tests in a browser
    dangerouslyIgnoreUnhandledErrors: true, // `Phone` adds them to its `faults`
  },
});
