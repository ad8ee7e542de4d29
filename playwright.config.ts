import {defineConfig} from '@playwright/test';

// The service counts the demo's days from its own today, which has to be the browser's as well.
const timezoneId = 'America/New_York';
process.env.TZ = timezoneId;

export default defineConfig({
  testDir: 'tests',
  outputDir: '.cache/journeys',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  forbidOnly: !!process.env.CI,
  // A stalled machine may spoil one try; what is broken fails twice, and the report names both.
  retries: 1,
  // Beside a build and the unit tests everything takes its time; only what is broken waits for these to end.
  timeout: 120_000,
  expect: {timeout: 30_000},
  use: {
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
    timezoneId,
    actionTimeout: 60_000,
    // Recording takes a third of the time, so only a second try does. `npm test -- tests/x.spec.ts --trace on` always does.
    trace: 'on-first-retry',
    launchOptions: {executablePath: process.env.CHROMIUM || undefined},
  },
});
