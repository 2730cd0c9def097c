import { createContext } from 'react';

/** Counts what a picture is still waiting for, so that nobody captures half of it. */
export function createDrawing() {
  const underway = new Set<object>();
  const failed = new Set<() => unknown>();
  let tellWaiting = () => {};
  return {
    /** Returns the function that says it has come. */
    begin() {
      const part = {};
      underway.add(part);
      return () => {
        underway.delete(part);
        if (!underway.size) tellWaiting();
      };
    },
    /** Something did not come. `loadAgain` asks for it once more. Returns the function that takes this back. */
    miss(loadAgain: () => unknown) {
      failed.add(loadAgain);
      return () => void failed.delete(loadAgain);
    },
    /** Tries again what has failed so far. */
    retry: () => Promise.all([...failed].map((loadAgain) => loadAgain())),
    isWhole: () => !failed.size,
    async whenDone() {
      // What comes last may bring something new to draw: a code's address brings its picture.
      while (underway.size) await new Promise<void>((resolve) => (tellWaiting = resolve));
    },
  };
}

/** What belongs on a picture and comes from the office, like the address of a code. */
export type OfficePart = { isLoading: boolean; hasFailed: boolean; retry: () => unknown };

export type Drawing = ReturnType<typeof createDrawing>;

export const DrawingContext = createContext<Drawing | undefined>(undefined);
