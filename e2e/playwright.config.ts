import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../test-results',
  globalSetup: './backend.ts',
  fullyParallel: true,
  workers: 4,
  // These only end a journey that hangs. One that is about speed names its own limit. The long ones are
  // hundreds of steps, which add up on a busy machine; a single step that hangs ends sooner.
  timeout: 600_000,
  expect: { timeout: 30_000 },
  reporter: [['list'], ['json']],
  use: {
    actionTimeout: 180_000,
    navigationTimeout: 180_000,
    viewport: { width: 412, height: 915 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'en-US',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || undefined,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        // A click on what is still gliding makes Playwright scroll on its own, sideways too: that
        // turned a recipe's tab.
        '--disable-smooth-scrolling',
      ],
    },
  },
});
