import { AppState } from 'react-native';

import { isSecret } from '../../../core/secrets';
import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';

/** In ms. Several quick changes are written only once. */
const REST = 500;

/**
 * What the end of a session has cut off expires, since it may contain customers' numbers and the broker may not know of
 * it. Drafts that he can count on don't.
 */
const A_WEEK = 7 * 86_400_000;

/** The same form may be open twice, one above the other. Then only the first one stores what is typed. */
const inUse = new Set<string>();

/** Others who sign in on this phone never see a broker's drafts. */
export async function ownKey(name: DraftKey): Promise<DraftKey | undefined> {
  const { id } = await loadPerson();
  return id ? `${name}${id}` : undefined;
}

/** Stores what a broker is writing, a moment after his last change. Passwords and the like aren't stored. */
export function createDraft<Content extends object>() {
  /** Where this form is kept in any case, and where it stores what is typed now. */
  let place: DraftKey | undefined;
  let key: DraftKey | undefined;
  /** Differs each time it is opened, and is missing while it is closed. */
  let opening: object | undefined;
  let waiting: (() => Content | undefined) | undefined;
  let timer: ReturnType<typeof setTimeout>;

  function drop() {
    clearTimeout(timer);
    waiting = undefined;
  }
  // Once it is closed, another screen may use the same key.
  const isOwn = () => !!key && (!!opening || !inUse.has(key));

  function finish() {
    if (waiting && isOwn()) {
      const content = waiting();
      const expires = place!.startsWith('typed ') ? A_WEEK : null;
      if (content) void storage.save({ key: key!, data: withoutSecrets(content), expires });
      else void storage.remove({ key: key! });
    }
    drop();
  }
  let away: { remove(): void } | undefined;

  return {
    /** Returns what was stored under this name. Nothing is written before, so that it isn't lost. */
    async open(name: DraftKey): Promise<Content | null> {
      const turn = (opening = {});
      const own = await ownKey(name);
      if (!own || opening !== turn) return null;
      place = own;
      if (inUse.has(own)) return null;
      inUse.add(own);
      key = own;
      away = AppState.addEventListener('change', finish);
      return loadOr<Content | null>(own, null);
    },
    /** `read` is called when it is time to write. If it returns nothing, nothing stays stored. */
    write(read: () => Content | undefined) {
      drop();
      waiting = read;
      timer = setTimeout(finish, REST);
    },
    /** Stores at once what is still waiting. */
    finish,
    /** Makes room for the next form of this name while this one is still being saved. */
    setAside(read: () => Content | undefined) {
      drop();
      if (!place) return;
      if (key && isOwn()) inUse.delete(key);
      key = `left ${place}|${Date.now()}`;
      inUse.add(key);
      waiting = read;
      finish();
    },
    /** Returns what the last form of this name has set aside and not saved. */
    async findLeft() {
      const keys = place ? await storage.keys(`left ${place}|`) : [];
      for (const left of keys.sort().reverse()) {
        const content = inUse.has(left) ? null : await loadOr<Content | null>(left, null);
        if (content) return { content, remove: () => void storage.remove({ key: left }) };
      }
    },
    /** For a form that closes. Its last save may still come to an end, and write or remove. */
    close() {
      finish();
      if (opening && key) inUse.delete(key);
      away?.remove();
      away = undefined;
      opening = undefined;
    },
  };
}

/** A field that was emptied is stored, too. */
const withoutSecrets = (content: object): object =>
  JSON.parse(JSON.stringify(content, (field, value) => (isSecret(field) ? undefined : (value ?? null))));
