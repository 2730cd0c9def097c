import { chromium } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { newProfile } from './coldStart';
import { copyOf } from './copy';

/**
 * The memory of a browser in which a broker has signed in. It has opened the bare page as well, which from then on
 * starts with what his home page shows.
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
  const home = await copyOf(page);
  await page.evaluate((shown) => localStorage.setItem('home', JSON.stringify(shown)), home);
  await page.goto(office + '/bare/index.html', { waitUntil: 'networkidle' });
  await context.close();
  return profile;
}
