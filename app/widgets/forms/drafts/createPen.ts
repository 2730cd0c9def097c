import { isSecret } from '../../../core/secrets';
import { storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';

/** Long enough to write once for a run of keys. */
const REST = 500;

/**
 * What was typed may hold customers' numbers, and nobody knows that it is still there. A draft that the broker put aside
 * waits for him.
 */
const A_WEEK = 7 * 86_400_000;
const keptFor = (key: DraftKey) => (key.startsWith('typed ') ? A_WEEK : null);

/** Writes the latest state of a form to the phone, a moment after the last change. */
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
    /** Writes at once what is still to be written. */
    finish,
    stop,
  };
}

export const withoutSecrets = (data: object): object =>
  JSON.parse(JSON.stringify(data, (field, value) => (isSecret(field) ? undefined : value)));
