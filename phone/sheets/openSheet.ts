import type { ReactElement } from 'react';

import { Explained } from '../Explained';

/** What a sheet calls when the broker is done with it. */
type SheetEnd<Answer> = { answer: (answer: Answer) => void; close: () => void };

let opened = 0;
let sheets: { key: number; element: ReactElement }[] = [];
const watchers = new Set<() => void>();

/** Shows a sheet over the app and waits for its answer. Closing it without one fails. */
export function openSheet<Answer>(draw: (end: SheetEnd<Answer>) => ReactElement) {
  const sheet = newSheet();
  return new Promise<Answer>((resolve, reject) => {
    sheet.show(draw({ answer: resolve, close: () => reject(new Explained('已取消')) }));
  }).finally(sheet.remove);
}

/** A place over the app, above those that are taken. What is shown there may change. */
export function newSheet() {
  const key = ++opened;
  return {
    show(element: ReactElement) {
      const isShown = sheets.some((sheet) => sheet.key === key);
      change(
        isShown
          ? sheets.map((sheet) => (sheet.key === key ? { key, element } : sheet))
          : [...sheets, { key, element }],
      );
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
