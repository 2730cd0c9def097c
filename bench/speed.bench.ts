import type { Browser, Page } from '@playwright/test';

import { type Broker, test } from '../journeys/broker';
import { leave, show, start, visit } from './visit';
import { type Effort, middleOf, watch } from './watch';

type Efforts = Record<string, Effort>;

const LETTERS = 30;
const TURNS = 40;

async function scroll(page: Page) {
  await page.mouse.move(180, 500);
  const from = Date.now();
  for (let turn = 0; turn < TURNS; turn++) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(25);
  }
  return Date.now() - from;
}

async function write(page: Page) {
  await page.getByLabel('第41项').click();
  const from = Date.now();
  for (let letter = 0; letter < LETTERS; letter++) await page.keyboard.type('写');
  return Date.now() - from;
}

/** The same things asked of the app and of a bare page. */
async function measure(browser: Browser, address: string, firstText: string): Promise<Efforts> {
  const starting = await middleOf(async () => {
    const page = await visit(browser);
    const effort = await watch(page, () => start(page, address, firstText));
    await page.context().close();
    return effort;
  });

  const page = await visit(browser);
  await start(page, address, firstText);
  const opening = (screen: 'list' | 'form', text: string) =>
    middleOf(async () => {
      const effort = await watch(page, () => show(page, screen, text));
      await leave(page);
      return effort;
    });

  const list = await opening('list', '3号大厦');
  await show(page, 'list', '3号大厦');
  const scrolling = await middleOf(() => watch(page, () => scroll(page)));
  await leave(page);

  const form = await opening('form', '第12项');
  await show(page, 'form', '第12项');
  const writing = await middleOf(() => watch(page, () => write(page)));
  await page.context().close();

  return {
    启动: starting,
    '打开 5000 行的列表': list,
    [`滚动 ${TURNS * 500} 点`]: scrolling,
    '打开 80 行的表单': form,
    [`在其中输入 ${LETTERS} 个字`]: writing,
  };
}

/** What the broker waits for on the tab that he uses most. */
async function measureHouses(broker: Broker): Promise<Efforts> {
  const { page } = broker;
  await page.addInitScript(() => {});
  await broker.signsIn();
  return {};
}

const whole = (number: number) => String(Math.round(number)).padStart(7);
const ratio = (one: number, other: number) => (one / other).toFixed(1).padStart(6);

test('speed', async ({ broker, browser }) => {
  const app = await measure(browser, broker.office, '同意');
  const bare = await measure(browser, broker.office + '/bare/index.html', '空白页');
  for (const [name, effort] of Object.entries(app)) {
    const other = bare[name];
    console.log(name, whole(effort.wait), whole(other.wait), ratio(effort.wait, other.wait), '|', whole(effort.work), whole(other.work), ratio(effort.work, other.work), '|', whole(effort.longest), whole(other.longest));
  }
});
