import {defineConfig} from '@playwright/test';

// The dates of the demo data depend on the server's date, so the server and the browser need the same time zone.
const timezoneId = 'America/New_York';
process.env.TZ = timezoneId;

export default defineConfig({
  testDir: 'tests',
  outputDir: '.cache/journeys',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  forbidOnly: !!process.env.CI,
  // A busy machine may let a test fail once. The report lists tests that pass only in the second run.
  retries: 1,
  // The limits are high, as a build and the unit tests run at the same time. Only failing tests reach them.
  timeout: 120_000,
  expect: {timeout: 30_000},
  use: {
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
    timezoneId,
    actionTimeout: 60_000,
    // Recording a trace is slow, so only the second run does it. `npm test -- tests/x.spec.ts --trace on` always does.
    trace: 'on-first-retry',
    launchOptions: {executablePath: process.env.CHROMIUM || undefined},
  },
});
