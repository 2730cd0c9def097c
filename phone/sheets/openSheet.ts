import type { ReactElement } from 'react';

import { app } from '../app';
import { Cancelled } from '../Explained';

type SheetEnd<Answer> = { answer: (answer: Answer) => void; close: () => void };

/** What closes each sheet of the broker who is signed in. */
const ends = new Set<() => void>();

/** Opens a sheet and returns its answer. The promise is rejected if the sheet is closed without one. */
export function openSheet<Answer>(
  draw: (end: SheetEnd<Answer>) => ReactElement,
  { outlivesSession = false } = {},
) {
  return new Promise<Answer>((resolve, reject) => {
    const show = outlivesSession ? app.drawApart : app.drawAbove;
    const sheet = show(draw({ answer: end(resolve), close: end(() => reject(new Cancelled())) }));
    if (!outlivesSession) ends.add(sheet.remove);

    function end<Args extends unknown[]>(settle: (...args: Args) => void) {
      return (...args: Args) => {
        ends.delete(sheet.remove);
        sheet.remove();
        settle(...args);
      };
    }
  });
}

/** Closes the sheets when the broker signs out. Their promises never settle. */
export function closeSheets() {
  ends.forEach((end) => end());
  ends.clear();
}
