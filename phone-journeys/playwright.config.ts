import { defineConfig } from '@playwright/test';

import type { Phone } from './handset/Handset.ts';
import { phones } from './phones.ts';

export default defineConfig<object, { phone: Phone }>({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: '75%',
  // A quicker or a slower machine may trip one. If it passes the second time, it is reported as flaky.
  retries: 1,
  // Others may be using the machine, too.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'dot',
  projects: phones.map((phone) => ({ name: phone.system, use: { phone } })),
});
