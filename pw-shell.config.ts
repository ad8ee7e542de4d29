/*
 * Runs the tests in `dist-shell-journeys` on a touch screen of phone size. Without retries, one
 * failure counts, and its trace is kept.
 */
import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: 'dist-shell-journeys',
  outputDir: '/tmp/w/shell/pw',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  forbidOnly: !!process.env.CI,
  retries: 0,
  timeout: 45_000,
  expect: {timeout: 10_000},
  use: {
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
    timezoneId: 'America/New_York',
    trace: 'retain-on-failure',
    launchOptions: {executablePath: process.env.CHROMIUM || undefined},
  },
});
