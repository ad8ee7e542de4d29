import path from 'node:path';
import {defineConfig} from 'vitest/config';

export default defineConfig({
  root: path.resolve(import.meta.dirname, '../..'),
  resolve: {alias: {'@': path.resolve(import.meta.dirname, '../..')}},
  test: {
    include: ['tests/phone/**/*.phone.ts'],
    // The service counts the demo's days from its own today, which has to be the app's as well.
    env: {TZ: 'America/New_York'},
    testTimeout: 600_000,
    hookTimeout: 60_000,
  },
});
