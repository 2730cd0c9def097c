import { chromium } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { newProfile } from './coldStart';
import { bareStart, copyOf } from './copy';

/**
 * Makes the browser profile of a broker who uses the app every day: signed in, with compiled
 * scripts. `bare` is a page that shows the same as his home page, and is in the cache as well.
 */
export async function signedInBrowser(office: string) {
  const profile = await newProfile();
  const context = await chromium.launchPersistentContext(profile, {
    executablePath: process.env.CHROMIUM_PATH,
    viewport: { width: 375, height: 812 },
  });
  const page = await context.newPage();
  await new Broker(page, office).signsIn();
  // Some of the home page loads late.
  await page.waitForLoadState('networkidle');
  const bare = bareStart(office, await copyOf(page));

  for (const address of [office, bare]) {
    for (let visit = 0; visit < 3; visit++) {
      await page.goto('about:blank');
      await page.goto(address, { waitUntil: 'networkidle' });
      // The browser stores compiled scripts with a delay.
      await page.waitForTimeout(2000);
    }
  }
  await context.close();
  return { profile, bare };
}
