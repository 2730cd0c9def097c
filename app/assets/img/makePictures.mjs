// `npm run pictures` exports the drawings in drawn/ as PNG files, each in its folder's place here and in the
// sizes that phones with sharper screens ask for. It needs a Chromium; CHROMIUM names one that isn't on the path.
// The drawings in poster/ and those of business cards are used as they are, so that captured pictures are sharp.
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';

const here = import.meta.dirname;
const drawings = join(here, 'drawn');

// Phones and browsers read these themselves, and take one size only.
const singles = ['start/icon', 'start/adaptive', 'start/splash', 'start/favicon'];
// An iPhone decodes this one anew for each picture that it loads, so it gets none in its own size.
const small = 'house/placeholder';

// The web build takes one file for every screen, so it gets a sharp one.
const sizes = { '.png': 1, '@2x.png': 2, '@3x.png': 3, '.web.png': 2 };

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium-headless-shell',
});
for (const [ending, scale] of Object.entries(sizes)) {
  const page = await browser.newPage({ deviceScaleFactor: scale });
  for (const file of readdirSync(drawings, { recursive: true }).filter((name) => name.endsWith('.svg'))) {
    const name = file.slice(0, -'.svg'.length);
    if (scale > 1 && singles.includes(name)) continue;
    if (scale > 2 && name === small) continue;

    const picture = join(here, name + ending);
    mkdirSync(dirname(picture), { recursive: true });
    const drawing = readFileSync(join(drawings, file));
    await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${drawing}`);
    await page.locator('svg').screenshot({ path: picture, omitBackground: true });
  }
}
await browser.close();
