import { chromium } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { newProfile } from './coldStart';
import { bareStart, copyOf } from './copy';

/**
 * The memory of a browser in which a broker works every day: he is signed in, and the scripts are there as the browser
 * has compiled them. Answers its folder, and the bare page with what his home page shows, which it knows as well.
 */
export async function signedInBrowser(office: string) {
  const profile = await newProfile();
  const context = await chromium.launchPersistentContext(profile, {
    executablePath: process.env.CHROMIUM_PATH,
    viewport: { width: 375, height: 812 },
  });
  const page = await context.newPage();
  await new Broker(page, office).signsIn();
  // What comes later belongs to the home page, too.
  await page.waitForLoadState('networkidle');
  const bare = bareStart(office, await copyOf(page));

  for (const address of [office, bare]) {
    for (let visit = 0; visit < 3; visit++) {
      await page.goto('about:blank');
      await page.goto(address, { waitUntil: 'networkidle' });
      // Compiled scripts are stored a little later.
      await page.waitForTimeout(2000);
    }
  }
  await context.close();
  return { profile, bare };
}
