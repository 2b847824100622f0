import { defineConfig } from '@playwright/test';

const port = Number(process.env.VELMOR_TEST_PORT ?? 4190);

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  timeout: 60_000,
  fullyParallel: true,
  workers: 4,
  reporter: [['list'], ['json', { outputFile: process.env.PLAYWRIGHT_JSON_OUTPUT_FILE }]],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    timezoneId: 'America/New_York',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROME_PATH,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
    },
  },
  webServer: {
    command: 'npx tsx backend/main.ts',
    cwd: '..',
    port,
    reuseExistingServer: false,
    env: {
      VELMOR_PORT: String(port),
      VELMOR_STATIC: 'dist/web',
      VELMOR_STATE: '.velmor/e2e-state.json',
      VELMOR_SPEED: '20',
    },
  },
});
