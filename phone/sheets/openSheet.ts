import type { ReactElement } from 'react';

import { Explained } from '../Explained';
import { createWatched } from '../watched';

/** What a sheet calls when the broker is done with it. */
type SheetEnd<Answer> = { answer: (answer: Answer) => void; close: () => void };

type Sheet = { key: number; element: ReactElement; outlivesSession: boolean };

let opened = 0;
/** Those that lie over the app, the lowest first. */
export const sheets = createWatched<Sheet[]>([]);

/** Shows a sheet over the app and waits for its answer. Closing it without one fails. */
export function openSheet<Answer>(
  draw: (end: SheetEnd<Answer>) => ReactElement,
  { outlivesSession = false } = {},
) {
  const sheet = newSheet(outlivesSession);
  return new Promise<Answer>((resolve, reject) => {
    sheet.show(draw({ answer: resolve, close: () => reject(new Explained('已取消')) }));
  }).finally(sheet.remove);
}

/** Takes the open sheets away with the broker who was asked. Nobody hears an answer. */
export const closeSheets = () => sheets.set(sheets.get().filter(({ outlivesSession }) => outlivesSession));

/** A place over the app, above those that are taken. What is shown there may change. */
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
