/*
 * Plays histories of wishes and phone notices against the turns of an iPhone's windows, and checks
 * after each step which ones are on screen. A step such as "open sheet" is split into an act and
 * its argument; the act calls windowTurns, and `shown` reads the resulting list. That list belongs
 * to the module and is shared by the cases, so a history has to leave it empty.
 */
import { APP_WINDOW } from './openWindows';
import { allWindows, dropWindow, noteWindow, whenStill, wishWindow } from './windowTurns';

// Jest lifts this above the imports, so windowTurns already sees an iPhone when it computes its
// durations, such as 400 ms for closing.
jest.mock('../../../core/native/platform', () => ({ isIOS: true }));
jest.useFakeTimers();

/** "inner" stands on "outer", the others on the app. */
const below = (id: string) => (id === 'inner' ? 'outer' : APP_WINDOW);
const acts: Record<string, (id: string) => void> = {
  open: (id) => wishWindow(id, below(id), 'open'),
  hide: (id) => wishWindow(id, below(id), 'kept'),
  close: (id) => wishWindow(id, below(id), 'closed'),
  drop: dropWindow,
  // What an iPhone tells.
  opened: (id) => noteWindow(id, 'opening'),
  closed: (id) => noteWindow(id, 'closing'),
  wait: (time) => jest.advanceTimersByTime(Number(time)),
};
/**
 * A closing window counts as gone. The names come in the order of the list, so in "outer on inner"
 * the last one is in front.
 */
const shown = () =>
  allWindows()
    .filter(({ phase }) => phase === 'open' || phase === 'opening')
    .map(({ id }) => id)
    .join(' on ');

// In the case of a refusal, "notice" has 2000 ms to open and 400 to close, then "question" gets
// its turn. The 100 ms until "notice" is tried again start there.
it.each<[string, [step: string, shown: string][]]>([
  [
    'shows a question when the sheet beside it has gone',
    [
      ['open sheet', 'sheet'],
      ['opened sheet', 'sheet'],
      ['open question', 'sheet'],
      ['close sheet', ''],
      ['closed sheet', 'question'],
    ],
  ],
  [
    'closes a window only when it has opened',
    [
      ['open progress', 'progress'],
      ['close progress', 'progress'],
      ['opened progress', ''],
      ['open result', ''],
      ['closed progress', 'result'],
    ],
  ],
  [
    'hides the inner window first, and shows both again',
    [
      ['open outer', 'outer'],
      ['open inner', 'outer'],
      ['opened outer', 'outer on inner'],
      ['opened inner', 'outer on inner'],
      ['hide outer', 'outer'],
      ['drop inner', 'outer'],
      ['closed inner', ''],
      ['closed outer', ''],
      ['open outer', 'outer'],
    ],
  ],
  [
    'shows no waiting question over another screen, but when he is back',
    [
      ['open sheet', 'sheet'],
      ['opened sheet', 'sheet'],
      ['open question', 'sheet'],
      ['hide question', 'sheet'],
      ['hide sheet', ''],
      ['closed sheet', ''],
      ['open question', 'question'],
    ],
  ],
  [
    'tries again what the iPhone has refused, after the others',
    [
      ['open notice', 'notice'],
      ['open question', 'notice'],
      ['wait 2001', ''],
      ['wait 400', 'question'],
      ['opened question', 'question'],
      ['close question', ''],
      ['closed question', ''],
      ['wait 100', 'notice'],
      ['opened notice', 'notice'],
    ],
  ],
  [
    'goes on after a window that went with its screen',
    [
      ['open guide', 'guide'],
      ['drop guide', ''],
      ['open question', ''],
      ['wait 50', 'question'],
    ],
  ],
])('%s', (_, history) => {
  for (const [step, expected] of history) {
    const [act, id] = step.split(' ');
    acts[act](id);
    expect([step, shown()]).toEqual([step, expected]);
  }
  // Dropping replaces the list, so the loop can go on over the old one. A window that was shown
  // leaves only after a timer, which has to run before the check.
  allWindows().forEach(({ id }) => dropWindow(id));
  jest.runAllTimers();
  expect(allWindows()).toEqual([]);
});

it('lets a picker wait until no window moves', () => {
  const open = jest.fn();
  acts.open('sheet');
  whenStill(open);
  acts.close('sheet');
  // This starts the closing within the same update, so the subscriber finds no still moment
  // between the two moves.
  acts.opened('sheet');
  expect(open).not.toHaveBeenCalled();
  acts.closed('sheet');
  expect(open).toHaveBeenCalledTimes(1);
});
