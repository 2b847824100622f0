/*
 * Sets the limits, the browser and the surroundings for all tests of this folder. Fixed language,
 * time zone and window size keep dates, amounts and layout the same on every machine.
 */
import { defineConfig } from '@playwright/test';

/**
 * When unset or empty, only the list is printed; otherwise a JSON report is written to that path
 * as well.
 */
const report = process.env.PLAYWRIGHT_JSON_OUTPUT_FILE;

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  timeout: 90_000,
  expect: { timeout: 15_000, toPass: { timeout: 45_000 } },
  fullyParallel: true,
  workers: 4,
  // A busy machine can be slower than a test waits.
  retries: 1,
  reporter: report ? [['list'], ['json', { outputFile: report }]] : 'list',
  use: {
    actionTimeout: 20_000,
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    timezoneId: 'America/New_York',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROME_PATH || '/usr/bin/chromium',
      args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
    },
  },
});
