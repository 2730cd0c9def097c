import { AppState } from 'react-native';

import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';
import type { Shape } from './edits';
import type { Kept } from './Kept';
import { storable } from './storable';

/** In ms. Several quick changes are written only once. */
const REST = 500;

/**
 * What the end of a session has cut off expires, and so does a new record that may be stored: it may contain customers'
 * numbers, and the broker may not know of it. Drafts that he can count on don't.
 */
export const A_WEEK = 7 * 86_400_000;

/** The same form may be open twice, one above the other. Then only the first one stores what is typed. */
const inUse = new Set<string>();

/** Others who sign in on this phone never see a broker's drafts. */
export async function ownKey(name: DraftKey): Promise<DraftKey | undefined> {
  const { id } = await loadPerson();
  return id ? `${name}${id}` : undefined;
}

type Options<Form> = {
  shape: Shape<Form>;
  /** A stored record, and not a new one. */
  isKnown: boolean;
};

/** Stores what a broker is writing, a moment after his last change. Passwords and the like aren't stored. */
export function createDraft<Form extends object>({ shape, isKnown }: Options<Form>) {
  type Content = Kept<Form>;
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
    if (waiting && isOwn()) store(key!, waiting());
    drop();
  }
  let away: { remove(): void } | undefined;

  /** Without content nothing stays there. */
  function store(name: DraftKey, content: Content | undefined) {
    if (!content) return void storage.remove({ key: name });
    const { isSent, to } = content;
    const isInDoubt = !isKnown && (isSent ? isSent !== 'surely' : !Object.keys(to).length);
    const isCutOff = /^(left )?typed /.test(name);
    const data = storable(content, shape);
    void storage.save({ key: name, data, expires: isCutOff || isInDoubt ? A_WEEK : null });
  }

  return {
    /** Returns what was stored under this name. Nothing is written before, so that it isn't lost. */
    async open(name: DraftKey): Promise<Content | null> {
      const turn = (opening = {});
      const ownPlace = await ownKey(name);
      if (!ownPlace || opening !== turn) return null;
      place = ownPlace;
      if (inUse.has(ownPlace)) return null;
      inUse.add(ownPlace);
      key = ownPlace;
      away = AppState.addEventListener('change', finish);
      return loadOr<Content | null>(ownPlace, null);
    },
    /** `read` is called when it is time to write. If it returns nothing, nothing stays stored. */
    write(read: () => Content | undefined) {
      drop();
      waiting = read;
      timer = setTimeout(finish, REST);
    },
    /** Stores at once what is still waiting. */
    finish,
    /**
     * Keeps what the broker leaves behind while it is being saved apart from the next form of this name. Returns the
     * function that says what remains of it in the end.
     */
    setAside(content: Content | undefined) {
      if (!place) return () => {};
      const left: DraftKey = `left ${place}|${Date.now()}`;
      inUse.add(left);
      store(left, content);
      return (remains?: Content) => {
        inUse.delete(left);
        store(left, remains);
      };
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
    /** The place belongs to the next form of this name, whatever becomes of this one. */
    giveUp() {
      drop();
      place = key = undefined;
    },
  };
}
