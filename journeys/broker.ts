import { expect, type Locator, type Page, test as base } from '@playwright/test';

import { startOffice } from './office';

type Asked = { path: string; query: object; body: Record<string, string> };

let hasPatience = false;

/** Whoever sees that the app has dropped his tap taps again. So does each click of a journey, on all pages. */
function clickWithPatience(page: Page) {
  if (hasPatience) return;
  hasPatience = true;
  // Playwright gives out only the type of its locators.
  const locators: Locator = Object.getPrototypeOf(page.locator('html'));
  const { click } = locators;
  locators.click = async function (this: Locator, options) {
    do await click.call(this, options);
    while (!options?.trial && (await hasDroppedClick(this.page())));
  };
}

/**
 * Whether to click again; then it waits until the app takes taps. A page that has closed or begun anew has dropped nothing,
 * nor has one that isn't the app's.
 */
const hasDroppedClick = (page: Page) =>
  page
    .evaluate(async () => {
      const phone = window.practicePhone;
      if (!phone?.hasDroppedTap()) return false;
      while (!phone.takesTaps()) await new Promise(requestAnimationFrame);
      return true;
    })
    .catch(() => false);

/** A broker and his phone. */
export class Broker {
  page: Page;
  office: string;

  constructor(page: Page, office: string) {
    this.page = page;
    this.office = office;
    clickWithPatience(page);
  }

  async opensTheApp() {
    await this.page.goto(this.office);
  }

  /** On a phone where nobody has agreed to the privacy notice yet. */
  async signsIn(phone = '13800000001', password = 'Velmora1') {
    await this.opensTheApp();
    await this.taps('同意');
    await this.fillsInSignIn(phone, password);
    await this.page.getByText('首页', { exact: true }).waitFor();
  }

  async fillsInSignIn(phone: string, password: string) {
    await this.page.getByPlaceholder('请输入手机号').fill(phone);
    await this.page.getByPlaceholder('请输入密码').fill(password);
    await this.taps('我已阅读并同意');
    await this.page.getByRole('button', { name: '登录', exact: true }).click();
  }

  /** Taps the text on the front screen. Screens behind it stay in the page, but hidden. */
  async taps(text: string) {
    const seen = this.page.getByText(text, { exact: true }).locator('visible=true').last();
    await seen.waitFor();
    await this.looks();
    await seen.click();
  }

  /** Whatever has just come or moved takes no tap for a moment. */
  async looks() {
    await this.page.waitForFunction(() => window.practicePhone.takesTaps());
  }

  /** In the sheet that is just opening. On a busy machine it still slides away under a mouse, though not under a finger. */
  async chooses(option: string) {
    const choice = this.page.getByRole('dialog').getByText(option, { exact: true });
    await choice.waitFor();
    await expect(async () => {
      if (await choice.isVisible()) await choice.click({ timeout: 1000 });
      await expect(choice).toBeHidden({ timeout: 1000 });
    }).toPass();
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).locator('visible=true').last().waitFor();
  }

  /** The tab 消息 of the app opens a page that has a tab of the same name. */
  async opensNotifications() {
    const tabs = this.page.getByRole('tab', { name: '消息' });
    await tabs.click();
    await this.sees(/^聊天/);
    await tabs.first().click();
  }

  /** Rows of the list in front. */
  get houses() {
    return this.page.getByRole('button', { name: /平米/ }).locator('visible=true');
  }

  /** By the arrow in the header. */
  async goesBack() {
    await this.page.getByRole('button', { name: '返回' }).locator('visible=true').last().click();
  }

  /** The back key of an Android phone. */
  async pressesBackKey() {
    await this.page.evaluate(() => window.practicePhone.back());
  }

  /** The app's last call to the phone's native part. */
  lastCall() {
    return this.page.evaluate(() => window.practicePhone.calls.at(-1));
  }

  async opens(route: string, params?: object) {
    await this.page.evaluate(
      ([name, record]) => window.practicePhone.open(name as string, record as object),
      [route, params] as const,
    );
  }

  /** Asks the back office as this broker, without the app. */
  async asks(path: string, params: Record<string, string>) {
    const session = await this.page.evaluate(() => JSON.parse(localStorage.getItem('app:managerSid')!).data);
    const response = await this.page.request.get(`${this.office}/qorn-kiv-api${path}`, {
      params,
      headers: { 'X-ID': session },
    });
    return (await response.json()).result;
  }

  /** Makes others do something, or sets what the office answers next. */
  async practice(path: string, body?: object) {
    const response = await this.page.request.post(`${this.office}/practice/${path}`, { data: body });
    return response.json();
  }

  /** What testers can read, such as the text messages that were sent. */
  async reads(path: string) {
    return (await this.page.request.get(`${this.office}/practice/${path}`)).json();
  }

  /** Waits until the office has answered everything, and has been asked nothing more for half a second. */
  async isAnswered() {
    let asked = -1;
    await expect(async () => {
      const before = asked;
      const log: { status: unknown }[] = await this.reads('log');
      asked = log.length;
      expect(asked).toBe(before);
      expect(log.every(({ status }) => status !== null)).toBe(true);
    }).toPass({ intervals: [500] });
  }

  /** The last request to a path that ends like this. */
  async lastAsked(path: string) {
    const asked: Asked[] = await this.reads('log');
    return asked.findLast((one) => one.path.endsWith(path))!;
  }
}

declare global {
  interface Window {
    practicePhone: {
      calls: { method: string; param?: Record<string, unknown> }[];
      open(route: string, params?: object): void;
      back(): void;
      takesTaps(): boolean;
      hasDroppedTap(): boolean;
      answer(method: string, result: unknown): void;
      send(event: string, payload?: unknown): void;
    };
  }
}

type Fixtures = {
  broker: Broker;
  /** Signs in another broker, who has a phone of his own. */
  joins: (phone: string) => Promise<Broker>;
};

export const test = base.extend<Fixtures, { office: string }>({
  // Journeys run side by side, so each worker has a back office of its own.
  office: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads from it which fixtures this one needs
    async ({}, provide) => {
      const { address, end } = await startOffice();
      await provide(address);
      end();
    },
    { scope: 'worker' },
  ],

  broker: async ({ page, office }, provide) => {
    const broker = new Broker(page, office);
    await broker.practice('reset');
    await provide(broker);
  },

  joins: async ({ browser, office }, provide) => {
    const others: Broker[] = [];
    await provide(async (phone) => {
      const other = new Broker(await browser.newPage(), office);
      others.push(other);
      await other.signsIn(phone);
      return other;
    });
    // Left open, their phones would ask the office also during the next journeys.
    await Promise.all(others.map(({ page }) => page.close()));
  },
});
