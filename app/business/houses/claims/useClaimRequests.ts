import { useState } from 'react';

import { DONE } from '../../../core/http/client';
import { failureText, mayBeStored, Refused } from '../../../core/http/failures';
import { insist } from '../../../core/http/request';
import { tellLater } from '../../../core/http/thenTell';
import { globalToast } from '../../../core/toast';
import type { Path, Sent } from '../../../domain/replies/replies';

type ClaimPath = Path & `/security/room/${string}/${'claimRoom' | 'claimRoomDisable' | 'claimPutRoom'}`;

type Request = {
  path: ClaimPath;
  body: Sent<ClaimPath>;
  /** The name of the house. By the time of the answer he may be claiming the next one. */
  about: string;
  /** The messages after a success, and after a failure for which the server gives no reason. */
  done: string;
  failed: string;
  /** Loads the list again, also after a refusal. The button stays busy until then. */
  reload: () => void | Promise<void>;
};

type Options = {
  loadedAt?: number;
  /**
   * Whether a button can be pressed again after a failure. With `true` it can, unless the server answered with an
   * error.
   */
  mayRetry?: boolean | 'always';
};

/**
 * Sends the requests of the buttons in claim rows. After a failure, the button stays disabled until the list is
 * loaded again.
 */
export function useClaimRequests({ loadedAt = 0, mayRetry = false }: Options = {}) {
  const [running, setRunning] = useState<readonly string[]>([]);
  const [failed, setFailed] = useState<readonly string[]>([]);
  const [seen, setSeen] = useState(loadedAt);
  if (seen !== loadedAt) {
    setSeen(loadedAt);
    setFailed([]);
  }

  async function send({ path, body, about, reload, ...texts }: Request) {
    const { id } = body;
    const tell = (end: string) => globalToast.show(`${about}：${end}`);
    setRunning((ids) => [...ids, id]);
    try {
      await insist('post', path, body, texts.failed);
      tell(texts.done);
      await reload();
    } catch (error) {
      const reason = failureText(error);
      // The claim may have worked, or may still do so later. When the house disappears, he would blame a quicker broker.
      const isInDoubt = mayBeStored(error);
      if (reason) tell(reason + (isInDoubt ? '（操作可能已经成功）' : ''));
      if (isInDoubt) {
        tellLater(error, reload);
        await reload();
      }
      const isError = error instanceof Refused && error.status !== DONE;
      if (!mayRetry || (mayRetry !== 'always' && isError)) setFailed((ids) => [...ids, id]);
      // Usually another broker was faster, and the row disappears. If the house is still there, it can be tried again.
      if (error instanceof Refused) await reload();
    }
    setRunning((ids) => ids.filter((other) => other !== id));
  }

  return {
    send,
    /** The state of a house's button. */
    stateOf: (id: string) => ({
      loading: running.includes(id),
      disabled: running.includes(id) || failed.includes(id),
    }),
  };
}
