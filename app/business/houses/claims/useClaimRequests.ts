import { useState } from 'react';

import { Explained, Refused, Unanswered } from '../../../core/http/failures';
import { post } from '../../../core/http/request';
import { globalToast, toastFailure } from '../../../core/toast';
import type { Path, Sent } from '../../../domain/replies/replies';

type ClaimPath = Path & `/security/room/${string}/${'claimRoom' | 'claimRoomDisable' | 'claimPutRoom'}`;

type Request = {
  path: ClaimPath;
  body: Sent<ClaimPath>;
  /** What the broker reads when it has worked, and when the server only says that it has not. */
  done: string;
  failed: string;
  /** Runs before the button is free again: as a rule it loads the list. */
  onDone: () => void | Promise<void>;
  /** Runs when the server gave a reason against it. */
  onRefused?: () => void | Promise<void>;
};

type Options = {
  /** When the list with these rows was loaded. */
  loadedAt?: number;
  /** The button works again at once: always, or unless the server gave a reason against it. */
  mayRetry?: boolean | 'always';
};

/**
 * Sends what the buttons of claim rows ask for. A button that has failed stays disabled until its list is loaded
 * again: as a rule somebody else was faster.
 */
export function useClaimRequests({ loadedAt = 0, mayRetry = false }: Options = {}) {
  const [running, setRunning] = useState<readonly string[]>([]);
  const [failed, setFailed] = useState<readonly string[]>([]);
  const [seen, setSeen] = useState(loadedAt);
  if (seen !== loadedAt) {
    setSeen(loadedAt);
    setFailed([]);
  }

  async function send({ path, body, onDone, onRefused, ...texts }: Request) {
    const { id } = body;
    setRunning((ids) => [...ids, id]);
    try {
      if (!(await post(path, body))) throw new Explained(texts.failed);
      globalToast.show(texts.done);
      await onDone();
    } catch (error) {
      toastFailure(error);
      // It may be his all the same, or become his later.
      if (error instanceof Unanswered) {
        void error.late?.then(onDone);
        await onDone();
      }
      if (error instanceof Refused) await onRefused?.();
      if (!mayRetry || (mayRetry !== 'always' && error instanceof Refused)) setFailed((ids) => [...ids, id]);
    }
    setRunning((ids) => ids.filter((other) => other !== id));
  }

  return {
    send,
    /** For the button of a house. */
    stateOf: (id: string) => ({
      loading: running.includes(id),
      disabled: running.includes(id) || failed.includes(id),
    }),
  };
}
