import { createContext } from 'react';

/** Files of one upload grid that are still being sent, or that couldn't be sent. */
type UploadState = {
  isSending: boolean;
  failed: string[];
  /** Each sends one of them again. What the office has refused isn't among them. */
  retries: (() => void)[];
};

/** The files of all upload grids of a form that aren't among its fields yet. */
export function createFormFiles() {
  const grids = new Map<object, UploadState>();
  const listeners = new Set<() => void>();
  let missing = 0;
  const tell = () => listeners.forEach((look) => look());
  const isSending = () => [...grids.values()].some((grid) => grid.isSending);

  function subscribe(look: () => void) {
    listeners.add(look);
    return () => void listeners.delete(look);
  }

  return {
    subscribe,
    isSending,
    /** Whether files would be lost if the form closed. */
    areLeft: () => grids.size > 0,
    /** Called by each grid, after it has handed files that have arrived to the form. */
    report(grid: object, state: UploadState) {
      if (state.isSending || state.failed.length) grids.set(grid, state);
      else grids.delete(grid);
      tell();
    },
    /** Sends what has failed once more. After a basement he would have to tap each photo. */
    sendAgain() {
      for (const [grid, state] of grids) {
        const { retries } = state;
        if (!retries.length) continue;
        // The grid reports that only once it is drawn.
        grids.set(grid, { ...state, isSending: true, retries: [] });
        retries.forEach((retry) => retry());
      }
    },
    /** What he has picked can't be read or taken. He has been told why. */
    cameToNothing() {
      missing++;
      tell();
    },
    /** Settles when no grid is sending any more, or as soon as something that he had picked doesn't come: with false. */
    sent: () =>
      new Promise<boolean>((settle) => {
        const before = missing;
        const look = () => {
          const isComplete = missing === before;
          if (isComplete && isSending()) return;
          stop();
          settle(isComplete);
        };
        const stop = subscribe(look);
        look();
      }),
    /** The reason why the form can't be saved yet, if a file has failed. */
    fault() {
      const failed = [...grids.values()].flatMap((grid) => grid.failed);
      return failed.length ? `${failed.join('、')}上传失败，请重试或删除` : undefined;
    },
  };
}

/** The form in which an upload grid stands. Its name leads back what he has taken there. */
export const FormOfFiles = createContext<{
  name: string;
  files: ReturnType<typeof createFormFiles>;
} | null>(null);
