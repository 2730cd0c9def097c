import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: 4,
  // A quicker or a slower machine may trip one. If it passes the second time, it is reported as flaky.
  retries: 1,
  // Others may be using the machine, too.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'zh-CN',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      // Brokers' browsers have scroll bars, which take room from a page.
      ignoreDefaultArgs: ['--hide-scrollbars'],
    },
  },
});
