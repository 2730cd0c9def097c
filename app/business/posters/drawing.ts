import { createContext } from 'react';

/** Counts the parts of a picture that are still loading, so that it isn't captured before they are there. */
export function createDrawing() {
  const underway = new Set<object>();
  const failed = new Set<() => unknown>();
  let tellWaiting = () => {};
  return {
    /** Called when a part starts to load. Call the returned function when it has loaded. */
    begin() {
      const part = {};
      underway.add(part);
      return () => {
        underway.delete(part);
        if (!underway.size) tellWaiting();
      };
    },
    /**
     * Called when a part couldn't be loaded. `loadAgain` tries
     * once more. The returned function undoes this call.
     */
    miss(loadAgain: () => unknown) {
      failed.add(loadAgain);
      return () => void failed.delete(loadAgain);
    },
    /** Loads all failed parts again. */
    retry: () => Promise.all([...failed].map((loadAgain) => loadAgain())),
    isWhole: () => !failed.size,
    async whenDone() {
      // Checks again each time, because a loaded part can
      // start another one: a code's address loads its picture.
      while (underway.size) await new Promise<void>((resolve) => (tellWaiting = resolve));
    },
  };
}

/** A part of a picture that is loaded from the office, such as the address of a code. */
export type OfficePart = { isLoading: boolean; hasFailed: boolean; retry: () => unknown };

export type Drawing = ReturnType<typeof createDrawing>;

export const DrawingContext = createContext<Drawing | undefined>(undefined);
