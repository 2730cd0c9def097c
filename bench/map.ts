import type { Browser } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { visit, waitedFor } from './visit';
import { inTurns, watch } from './watch';

/** A hill whose name is only on the map of the whole city. It appears when the map has arrived there. */
const HILL = '梧桐山';

/** From a street back to the whole city, by a tap on another kind of houses. */
export async function tryMap(browser: Browser, office: string) {
  const page = await visit(browser);
  const broker = new Broker(page, office);
  await broker.signsIn();
  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  await waitedFor(page, HILL);

  let isSale = false;
  const leaveStreet = await inTurns([
    async () => {
      for (let step = 0; step < 5; step++) await page.getByRole('button', { name: '放大地图' }).click();
      await page.waitForTimeout(1500);
      return watch(page, async () => {
        await broker.taps((isSale = !isSale) ? '写字楼售' : '写字楼租');
        return waitedFor(page, HILL);
      });
    },
  ]);
  await page.context().close();
  return leaveStreet;
}
