import { isIOS } from '../../../core/native/platform';
import { hideKeyboard } from '../../../core/typing/hideKeyboard';
import { awaitFocus } from '../../../core/typing/windowFocus';
import { isMoving, nextAtOnce, nextInTurn, type OpenWindow } from './windowRule';

/** How long a window takes to fade, in ms. On an iPhone it goes at once, because the next one waits for it. */
export const FADE = isIOS ? 0 : 250;

/** How long the others wait for a window, in ms. */
const LONGEST = {
  /** A phone tells when it has opened one. Otherwise something of an iPhone's own was in the way, and it is tried again. */
  opening: 2000,
  /** As long as the phone refuses one, all that waits for a still moment gets one here. */
  refused: 100,
  /** It also tells when it has closed one, unless it never showed it. */
  closing: isIOS ? 400 : FADE,
  /** Of one that goes together with its screen it tells nothing. */
  dropped: 50,
  /** The phone's own pickers answer before they slide away. */
  picker: 500,
};

let windows: readonly OpenWindow[] = [];
const timers = new Map<string, ReturnType<typeof setTimeout>>();
const subscribers = new Set<() => void>();

/** All windows that are open, hidden with their screen or waiting for their turn. The one in front is the last. */
export const allWindows = () => windows;

export function onWindows(notify: () => void) {
  subscribers.add(notify);
  return () => void subscribers.delete(notify);
}

export const phaseOf = (id: string) => find(id)?.phase ?? 'waiting';

const find = (id: string) => windows.find((window) => window.id === id);
const others = (id: string) => windows.filter((window) => window.id !== id);

/** Lets every window open or close whose turn it is. */
function update(next: readonly OpenWindow[]) {
  windows = next;
  const moved = (isIOS ? nextInTurn : nextAtOnce)(windows);
  if (!moved) return subscribers.forEach((notify) => notify());
  awaitFocus(moved.phase === 'open' ? FADE : LONGEST.opening);
  if (moved.phase === 'open') return close(moved);
  hideKeyboard();
  // After a busy moment the phone's answer may still be on its way.
  if (isIOS) put({ ...moved, phase: 'opening' }, LONGEST.opening, (late) => put(late, 0, refuse));
  else put({ ...moved, phase: 'open' });
}

/** Changes a window. After `time`, `then` gets it, unless it has changed again. */
function put(window: OpenWindow, time?: number, then?: (window: OpenWindow) => void) {
  clearTimeout(timers.get(window.id));
  const goOn = () => then?.(find(window.id)!);
  if (then) timers.set(window.id, setTimeout(goOn, time));
  update(windows.map((one) => (one.id === window.id ? window : one)));
}

const close = (window: OpenWindow, time = LONGEST.closing) => put({ ...window, phase: 'closing' }, time, end);
const refuse = (window: OpenWindow) => close({ ...window, isRefused: true });

function end(window: OpenWindow) {
  if (window.wish === 'closed') return remove(window.id);
  const tryAgain = (refused: OpenWindow) => put({ ...refused, isRefused: false });
  put({ ...window, phase: 'waiting' }, LONGEST.refused, window.isRefused ? tryAgain : undefined);
}

function remove(id: string) {
  clearTimeout(timers.get(id));
  timers.delete(id);
  update(others(id));
}

/** Asks for a window, or to hide or close it. It obeys when its turn has come. */
export function wishWindow(id: string, below: string, wish: OpenWindow['wish']) {
  const phase = phaseOf(id);
  if (wish !== 'closed' || phase !== 'waiting') update([...others(id), { id, below, wish, phase }]);
  else if (find(id)) remove(id);
}

/** Called when the phone has opened or closed a window. */
export function noteWindow(id: string, passed: 'opening' | 'closing') {
  if (passed === 'opening') awaitFocus(FADE);
  const window = find(id);
  if (window?.phase !== passed) return;
  if (passed === 'opening') put({ ...window, phase: 'open' });
  else end(window);
}

/** For a window that is no longer drawn. */
export function dropWindow(id: string) {
  const window = find(id);
  if (!window) return;
  if (isIOS && window.phase !== 'waiting') close({ ...window, wish: 'closed' }, LONGEST.dropped);
  else remove(id);
}

/** Calls `goOn` as soon as no window of an iPhone is opening or closing; elsewhere at once. */
export function whenStill(goOn: () => void) {
  const isStill = () => !isIOS || !windows.some(isMoving);
  if (isStill()) return goOn();
  const stop = onWindows(() => {
    if (!isStill()) return;
    stop();
    goOn();
  });
}

/** Opens a picker of the phone itself. An iPhone's are windows, too. */
export async function openPhonePicker<Answer>(open: () => Promise<Answer>) {
  if (!isIOS) return open();
  await makeWay();
  return open().finally(() => {
    const picker = { id: 'picker', below: '', wish: 'closed', phase: 'closing' } as const;
    windows = [...others(picker.id), picker];
    close(picker, LONGEST.picker);
  });
}

/** Settles when an iPhone can open a sheet of its own. */
export function makeWay() {
  hideKeyboard();
  // The dialog whose button was tapped may just be closing.
  return new Promise<void>((goOn) => setTimeout(() => whenStill(goOn)));
}
