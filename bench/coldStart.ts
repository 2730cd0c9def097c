import { spawn } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import type { Effort } from './watch';

/**
 * Starts a page in a browser of its own that has never seen it. It is asked for its numbers afterwards only: a script
 * takes twice as long to start when somebody watches from the beginning.
 */
export async function coldStart(address: string): Promise<Effort> {
  const profile = await mkdtemp(join(tmpdir(), 'bench-'));
  const size = ['--window-size=375,812', `--user-data-dir=${profile}`, '--remote-debugging-port=0'];
  const started = spawn(process.env.CHROMIUM_PATH!, ['--headless', '--no-sandbox', ...size, address]);
  const endpoint = new Promise<string>((tell) => {
    started.stderr.on('data', (text) => {
      const [found] = /ws:\S+/.exec(text) ?? [];
      if (found) tell(found);
    });
  });
  const browser = await chromium.connectOverCDP(await endpoint.finally(() => pause(2500)));
  const effort = await browser.contexts()[0].pages()[0].evaluate(readNumbers);
  await browser.close();
  started.kill();
  await rm(profile, { recursive: true, force: true, maxRetries: 5 });
  return effort;
}

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Runs in the page. */
async function readNumbers() {
  const entries = (type: string) =>
    new Promise<PerformanceEntry[]>((tell) => {
      new PerformanceObserver((list) => tell(list.getEntries())).observe({ type, buffered: true });
      setTimeout(() => tell([]), 200);
    });
  const shown = await entries('largest-contentful-paint');
  const tasks = (await entries('longtask')).map(({ duration }) => duration);
  return {
    wait: shown.at(-1)?.startTime ?? 0,
    work: tasks.reduce((sum, time) => sum + time, 0),
    longest: Math.max(0, ...tasks),
  };
}
