import { useState } from 'react';

import { Interrupted } from '../../../core/http/failures';
import type { WhileBusy } from '../../dialogs/useBusy';
import { untilStopped } from '../../dialogs/useStoppable';

type Cover = { text?: string; isSent?: boolean; lift: () => void };

/** What covers a form while the broker waits, so that nothing typed meanwhile is lost. */
export function useCover() {
  const [cover, setCover] = useState<Cover>();

  /** For what changes nothing yet: if the broker stops waiting, it ends silently. */
  async function whileCovered<Result>(work: (signal: AbortSignal) => Promise<Result>, text?: string) {
    const waiting = new AbortController();
    const shown: Cover = { text, lift: () => waiting.abort(new Interrupted()) };
    setCover(shown);
    try {
      return await untilStopped(work, waiting.signal);
    } finally {
      // A moment later: no gap is left for the back key before the next cover.
      setTimeout(() => setCover((now) => (now === shown ? undefined : now)));
    }
  }

  return {
    whileCovered: whileCovered satisfies WhileBusy,
    /** For a save that goes on when the broker stops waiting. `isSent`: so does what he has tapped for last. */
    cover: (onLifted: () => void, { isSent }: { isSent: boolean }) =>
      setCover({
        isSent,
        lift() {
          setCover(undefined);
          onLifted();
        },
      }),
    uncover: () => setCover(undefined),
    isBusy: !!cover,
    busyText: cover?.text,
    isSent: cover?.isSent,
    onCancel: () => cover?.lift(),
  };
}
