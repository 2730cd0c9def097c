import type { ReactElement } from 'react';

import { Explained } from '../Explained';

/** What a sheet calls when the broker is done with it. */
type SheetEnd<Answer> = { answer: (answer: Answer) => void; close: () => void };

let opened = 0;
let sheets: { key: number; element: ReactElement; outlivesSession: boolean }[] = [];
const watchers = new Set<() => void>();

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
export const closeSheets = () => change(sheets.filter(({ outlivesSession }) => outlivesSession));

/** A place over the app, above those that are taken. What is shown there may change. */
export function newSheet(outlivesSession = true) {
  const key = ++opened;
  return {
    show(element: ReactElement) {
      const shown = { key, element, outlivesSession };
      const isThere = sheets.some((sheet) => sheet.key === key);
      change(isThere ? sheets.map((sheet) => (sheet.key === key ? shown : sheet)) : [...sheets, shown]);
    },
    remove() {
      change(sheets.filter((sheet) => sheet.key !== key));
    },
  };
}

function change(next: typeof sheets) {
  sheets = next;
  watchers.forEach((watch) => watch());
}

export const openSheets = () => sheets;

export function watchSheets(watch: () => void) {
  watchers.add(watch);
  return () => {
    watchers.delete(watch);
  };
}
