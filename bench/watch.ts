import type { Browser, Page } from '@playwright/test';

/** In milliseconds. */
export type Effort = {
  /** Until the broker sees the result. */
  wait: number;
  /** All work of the page. */
  work: number;
  /** The longest task. During it the page reacts to no touch. */
  longest: number;
};

type Entry = { name: string; pid: number; tid: number; dur?: number; args?: { name?: string } };

/** Measures what `act` costs on the page. `act` returns how long the broker waited. */
export async function watch(page: Page, act: () => Promise<number | void>): Promise<Effort> {
  const stop = await trace(page.context().browser()!);
  const wait = (await act()) ?? 0;
  // Work that follows a moment later counts, too.
  await page.waitForTimeout(300);
  const entries = await stop();

  const efforts = entries
    .filter(({ args }) => args?.name === 'CrRendererMain')
    .map((thread) => {
      const tasks = entries
        .filter(({ name, pid, tid }) => name === 'RunTask' && pid === thread.pid && tid === thread.tid)
        .map(({ dur = 0 }) => dur / 1000);
      return { wait, work: tasks.reduce((sum, time) => sum + time, 0), longest: Math.max(0, ...tasks) };
    });
  return efforts.sort((one, other) => other.work - one.work)[0];
}

/** Records all tasks of the browser, until the returned function is called. */
async function trace(browser: Browser) {
  const session = await browser.newBrowserCDPSession();
  const entries: Entry[] = [];
  session.on('Tracing.dataCollected', ({ value }) => entries.push(...(value as unknown[] as Entry[])));
  await session.send('Tracing.start', {
    traceConfig: { includedCategories: ['disabled-by-default-devtools.timeline'], excludedCategories: ['*'] },
  });
  return async () => {
    const complete = new Promise((done) => session.once('Tracing.tracingComplete', done));
    await session.send('Tracing.end');
    await complete;
    await session.detach();
    return entries;
  };
}

/** Takes turns, so that a busy machine slows down all of them, and returns the middle one of the runs. */
export async function inTurns(measures: (() => Promise<Effort>)[], runs = 5): Promise<Effort[]> {
  const all = measures.map((): Effort[] => []);
  for (let run = 0; run < runs; run++)
    for (const [index, measure] of measures.entries()) all[index].push(await measure());

  return all.map((efforts) => {
    const middle = (of: keyof Effort) => efforts.map((effort) => effort[of]).sort((a, b) => a - b)[runs >> 1];
    return { wait: middle('wait'), work: middle('work'), longest: middle('longest') };
  });
}
