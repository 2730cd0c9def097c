/*
 * Sends made-up touches through the guard's capture handler, where true means that the touch is
 * kept from the buttons. The guard and its memory of earlier touches are shared by the whole run,
 * so the clock only moves forward. Before each test a tap on the icon, a second after the last
 * touch, serves as the first tap that the others are measured against.
 */
import { renderHook } from '@testing-library/react-native';

import { forgetTouch, holdTaps, takeTap } from './doubleTaps';
import { useDoubleTapGuard } from './useDoubleTapGuard';

/**
 * Icon and label share a button, while `opened` has only the screen in common with them.
 */
type View = { isConnected: boolean; parentElement: View | null };
const view = (parentElement: View | null, isConnected = true): View => ({ isConnected, parentElement });

const screen = view(null);
const button = view(screen);
const icon = view(button);
const label = view(button);
const opened = view(view(screen));

let guard: ReturnType<typeof useDoubleTapGuard>;
let clock = 0;
beforeAll(async () => void (guard = (await renderHook(useDoubleTapGuard)).result.current));

/** Returns whether the touch is kept from all buttons. */
function touch({
  on,
  after = 150,
  x = 0,
  fingers = 1,
}: {
  on: View;
  after?: number;
  x?: number;
  fingers?: number;
}) {
  // `after` counts from the previous touch, not from the start of the test.
  clock += after;
  const nativeEvent = { pageX: x, pageY: 0, timestamp: clock, touches: Array(fingers) };
  return guard.onStartShouldSetResponderCapture!({ target: on, nativeEvent } as never);
}

/**
 * The promise's own `resolve` is handed over as the frame callback, so it settles at the next
 * frame; `isDrawn` waits for two.
 */
const nextFrame = () => new Promise(requestAnimationFrame);
const isDrawn = () => nextFrame().then(nextFrame);

beforeEach(() => void touch({ on: icon, after: 1000 }));

// A stray tap is quick, near, made with one finger and outside the first tap's button. The first
// case is all of that, with 150 ms and a distance of 18; each other case changes one thing.
it.each([
  { where: 'on what the first has opened', second: { on: opened, x: 18 }, isStray: true },
  { where: 'on the label beside the icon', second: { on: label, x: 18 }, isStray: false },
  { where: 'on the edge of the button', second: { on: button, x: 18 }, isStray: false },
  { where: 'further away', second: { on: opened, x: 60 }, isStray: false },
  { where: 'half a second later', second: { on: opened, after: 500 }, isStray: false },
  { where: 'with another finger', second: { on: opened, fingers: 2 }, isStray: false },
])('a second tap $where is stray: $isStray', ({ second, isStray }) => {
  expect(touch(second)).toBe(isStray);
});

it('drops all further quick taps, even after the first button has gone', () => {
  expect([touch({ on: opened }), touch({ on: opened })]).toEqual([true, true]);
  // The tapped view is no longer connected, so the next quick tap on another part of the same
  // screen is stray.
  touch({ on: view(screen, false), after: 1000 });
  expect(touch({ on: view(screen) })).toBe(true);
});

it('presses a button once if that has begun something, however quickly it is tapped', async () => {
  takeTap();
  await isDrawn();
  // The same icon is refused here, unlike a quick tap within one button in the table above,
  // because `takeTap` has marked the first tap as having begun something.
  expect([touch({ on: icon }), touch({ on: icon }), touch({ on: icon })]).toEqual([true, true, true]);
  expect(touch({ on: icon, after: 500 })).toBe(false);
  // This time it has only counted.
  expect(touch({ on: icon })).toBe(false);
});

it('takes no tap after one that has opened something until a slow phone has drawn that', async () => {
  takeTap();
  // Two seconds don't help: the block ends with the drawn frames, not with time.
  expect(touch({ on: icon, after: 2000 })).toBe(true);
  await isDrawn();
  expect(touch({ on: icon, after: 2000 })).toBe(false);
});

it('holds taps everywhere or in one part, and takes none of them for the first half of another', () => {
  const list = { contains: (part: unknown) => part === opened };
  const letGo = [holdTaps(list), holdTaps()];
  expect(touch({ on: icon, after: 1000 })).toBe(true);
  letGo[1]();
  expect([touch({ on: icon, after: 1000 }), touch({ on: opened, after: 1000 })]).toEqual([false, true]);
  letGo[0]();
  // Comes 150 ms after the held tap on `opened`. Had that one counted as a first tap, this would
  // be stray.
  expect(touch({ on: icon })).toBe(false);
});

it('takes a tap right after one that has only stopped a list', () => {
  forgetTouch();
  // The same tap is stray in the table above; here the first one has been forgotten.
  expect(touch({ on: opened })).toBe(false);
});
