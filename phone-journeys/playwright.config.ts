import { defineConfig } from '@playwright/test';

import type { Phone } from './handset/Handset.ts';
import { phones } from './phones.ts';

export default defineConfig<object, { phone: Phone }>({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: '75%',
  timeout: 60_000,
  reporter: 'dot',
  projects: phones.map((phone) => ({ name: phone.system, use: { phone } })),
});
