import { returnToApp } from './returnToApp';

const timers = [
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'setImmediate',
  'clearImmediate',
  'queueMicrotask',
  'nextTick',
  'performance',
  'requestAnimationFrame',
  'cancelAnimationFrame',
] as const;

/** Moves the clock as if the phone had slept. Timers keep running normally. */
export function moveClock(now: Date) {
  jest.useFakeTimers({ now, doNotFake: [...timers] });
  returnToApp();
}
