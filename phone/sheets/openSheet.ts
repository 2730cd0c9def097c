import type { ReactElement } from 'react';

import { Cancelled } from '../Explained';
import { createWatched } from '../watched';

type SheetEnd<Answer> = { answer: (answer: Answer) => void; close: () => void };

type Sheet = { key: number; element: ReactElement; outlivesSession: boolean };

let opened = 0;
/** The open sheets, the lowest first. */
export const sheets = createWatched<Sheet[]>([]);

/** Opens a sheet and returns its answer. The promise is rejected if the sheet is closed without one. */
export function openSheet<Answer>(
  draw: (end: SheetEnd<Answer>) => ReactElement,
  { outlivesSession = false } = {},
) {
  const sheet = newSheet(outlivesSession);
  return new Promise<Answer>((resolve, reject) => {
    sheet.show(draw({ answer: resolve, close: () => reject(new Cancelled()) }));
  }).finally(sheet.remove);
}

/** Closes the sheets when the broker signs out. Their promises never settle. */
export const closeSheets = () => sheets.set(sheets.get().filter(({ outlivesSession }) => outlivesSession));

/** Reserves a place above the sheets that are open. What `show` puts there can be replaced later. */
export function newSheet(outlivesSession = true) {
  const key = ++opened;
  return {
    show(element: ReactElement) {
      const shown = { key, element, outlivesSession };
      const all = sheets.get();
      const isThere = all.some((sheet) => sheet.key === key);
      sheets.set(isThere ? all.map((sheet) => (sheet.key === key ? shown : sheet)) : [...all, shown]);
    },
    remove() {
      sheets.set(sheets.get().filter((sheet) => sheet.key !== key));
    },
  };
}
