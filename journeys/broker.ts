import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';

import { type Page, test as base } from '@playwright/test';

/** A broker with a phone in hand. */
export class Broker {
  page: Page;
  office: string;

  constructor(page: Page, office: string) {
    this.page = page;
    this.office = office;
  }

  async opensTheApp() {
    await this.page.goto(this.office);
  }

  /** Signs in on a phone on which nobody has agreed to anything yet. */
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

  /** Taps what lies in front: screens below stay in the page. */
  async taps(text: string) {
    await this.page.getByText(text, { exact: true }).locator('visible=true').last().click();
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).locator('visible=true').last().waitFor();
  }

  /** Opens any screen by its route name. */
  async opens(route: string, params?: object) {
    await this.page.evaluate(
      ([name, record]) => window.practicePhone.open(name as string, record as object),
      [route, params] as const,
    );
  }

  /** What the office answers this broker, for screens that open with a record. */
  async asks(path: string, params: Record<string, string>) {
    const session = await this.page.evaluate(() => JSON.parse(localStorage.getItem('app:managerSid')!).data);
    const response = await this.page.request.get(`${this.office}/qorn-kiv-api${path}`, {
      params,
      headers: { 'X-ID': session },
    });
    return (await response.json()).result;
  }

  /** Plays others in the office, or forces its answers. */
  async practice(path: string, body?: object, method = 'POST') {
    const response = await this.page.request.fetch(`${this.office}/practice/${path}`, { method, data: body });
    return response.json();
  }
}

declare global {
  interface Window {
    practicePhone: {
      calls: { method: string; param?: Record<string, unknown> }[];
      open(route: string, params?: object): void;
      back(): void;
      answer(method: string, result: unknown): void;
      send(event: string, payload?: unknown): void;
    };
  }
}

export const test = base.extend<{ broker: Broker }, { office: string }>({
  // Journeys run side by side, so each worker has a back office of its own.
  office: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads from it which fixtures this one needs
    async ({}, provide) => {
      const port = await freePort();
      const address = `http://localhost:${port}`;
      const server = spawn('npx', ['node', 'back-office/main.ts'], {
        stdio: 'inherit',
        detached: true,
        env: { ...process.env, PORT: String(port) },
      });
      await isUp(address);
      await provide(address);
      stop(server);
    },
    { scope: 'worker' },
  ],

  broker: async ({ page, office }, provide) => {
    const broker = new Broker(page, office);
    await broker.practice('reset');
    await provide(broker);
  },
});

/** Other journeys, a bench or another checkout may run at the same time. */
async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

async function isUp(address: string) {
  const until = Date.now() + 20_000;
  while (Date.now() < until) {
    if (
      await fetch(`${address}/practice/log`)
        .then(({ ok }) => ok)
        .catch(() => false)
    )
      return;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error('The practice back office did not start at ' + address);
}

// npx starts the server as a child of its own: end the whole group.
const stop = ({ pid }: ChildProcess) => pid && process.kill(-pid);
