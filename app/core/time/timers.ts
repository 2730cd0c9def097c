/** Runs once the calls have paused for `wait` ms, with the last call's arguments. */
export function debounce<Arguments extends unknown[]>(wait = 200, run: (...given: Arguments) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const start = (...given: Arguments) => {
    cancel();
    timer = setTimeout(() => run(...given), wait);
  };
  return Object.assign(start, { cancel });
}

/** Runs at once, then drops every call until the interval (in ms) has passed. */
export function throttling<Arguments extends unknown[]>(
  interval: number,
  run: (...given: Arguments) => void,
) {
  let last = -Infinity;
  return (...given: Arguments) => {
    const now = Date.now();
    if (now - last <= interval) return;
    last = now;
    run(...given);
  };
}

export const pause = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));
