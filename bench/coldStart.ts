import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cp, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Readable } from 'node:stream';

import { chromium } from '@playwright/test';

import type { Effort } from './watch';

export const newProfile = () => mkdtemp(join(tmpdir(), 'bench-'));

/**
 * Starts a page in a new browser, with the profile `remembered` if it is given. The numbers are read
 * afterwards: scripts start at half the speed while the browser is being watched.
 */
export async function coldStart(address: string, remembered?: string): Promise<Effort> {
  const profile = await newProfile();
  if (remembered) await cp(remembered, profile, { recursive: true });
  const options = ['--window-size=375,812', `--user-data-dir=${profile}`, '--remote-debugging-port=0'];
  const started = spawn(process.env.CHROMIUM_PATH!, ['--headless', '--no-sandbox', ...options, address], {
    stdio: ['ignore', 'ignore', 'pipe'],
    detached: true,
  });
  const hasEnded = once(started, 'close');
  try {
    const endpoint = await addressIn(started.stderr);
    await pause(2500);
    const browser = await chromium.connectOverCDP(endpoint);
    return await browser.contexts()[0].pages()[0].evaluate(readNumbers);
  } finally {
    // The browser may be the child of a script, so the whole process group has to end.
    process.kill(-started.pid!);
    await hasEnded;
    await rm(profile, { recursive: true, force: true, maxRetries: 5 });
  }
}

/** The browser writes the address for its control connection to its output. */
async function addressIn(output: Readable) {
  for await (const text of output) {
    const [found] = /ws:\S+/.exec(String(text)) ?? [];
    if (found) return found;
  }
  throw new Error('The browser did not start');
}

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Runs inside the page. */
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
