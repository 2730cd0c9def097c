import { createContext } from 'react';

/** Counts what a picture is still waiting for, so that nobody captures half of it. */
export function createDrawing() {
  const underway = new Set<object>();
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
    async whenDone() {
      // What comes last may bring something new to draw: a code's address brings its picture.
      while (underway.size) await new Promise<void>((resolve) => (tellWaiting = resolve));
    },
  };
}

export type Drawing = ReturnType<typeof createDrawing>;

export const DrawingContext = createContext<Drawing | undefined>(undefined);
