/** Sends a request when its turn has come, unless the signal ends it before. */
export type Turns = <Answer>(signal: AbortSignal, send: () => Promise<Answer>) => Promise<Answer>;

/** Lets so many requests go at a time. The others wait in their order. */
export function turnsOf(atOnce: number): Turns {
  let free = atOnce;
  const waiting: (() => void)[] = [];

  const wait = (signal: AbortSignal) =>
    new Promise<void>((begin, leave) => {
      waiting.push(begin);
      signal.addEventListener('abort', () => {
        const place = waiting.indexOf(begin);
        if (place >= 0) waiting.splice(place, 1);
        leave(signal.reason);
      });
    });
  function pass() {
    const next = waiting.shift();
    if (next) next();
    else free++;
  }

  return async (signal, send) => {
    signal.throwIfAborted();
    if (free) free--;
    else await wait(signal);
    try {
      return await send();
    } finally {
      pass();
    }
  };
}
