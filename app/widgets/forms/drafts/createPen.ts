import { isSecret } from '../../../core/secrets';
import { storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';

/** In ms. Several quick changes are written only once. */
const REST = 500;

/**
 * Drafts that are kept on their own expire, since they may contain customers' numbers
 * and the broker may not know of them. Drafts that he has saved himself don't.
 */
const A_WEEK = 7 * 86_400_000;
const keptFor = (key: DraftKey) => (key.startsWith('typed ') ? A_WEEK : null);

/** Stores the latest state of a form on the phone, a moment after the last change. */
export function createPen() {
  let waiting: { key: DraftKey; data: object } | undefined;
  let timer: ReturnType<typeof setTimeout>;

  function stop() {
    clearTimeout(timer);
    waiting = undefined;
  }
  function finish() {
    if (waiting) {
      const { key, data } = waiting;
      void storage.save({ key, data: withoutSecrets(data), expires: keptFor(key) });
    }
    stop();
  }

  return {
    write(key: DraftKey, data: object) {
      if (waiting?.key !== key) finish();
      stop();
      waiting = { key, data };
      timer = setTimeout(finish, REST);
    },
    /** Stores at once what is still waiting. */
    finish,
    stop,
  };
}

export const withoutSecrets = (data: object): object =>
  JSON.parse(JSON.stringify(data, (field, value) => (isSecret(field) ? undefined : value)));
