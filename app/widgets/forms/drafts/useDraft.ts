import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { loadPerson, usePerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { sameContent } from '../rows/sameContent';
import { markOf, useFollowed, useSentMark } from './unanswered';
import { usePen } from './usePen';

/** The key of a broker's own draft. Others who sign in on this phone never see it. */
export const keyOf = (name: DraftKey, owner: string): DraftKey => `${name}${owner}`;

/** Loads the draft that the broker has left in a form. Null if there is none, or no `name`. */
export async function loadDraft<Form extends object>(name: DraftKey | undefined) {
  const { id } = await loadPerson();
  return name && id ? loadOr<Partial<Form> | null>(keyOf(name, id), null) : null;
}

/** For a draft of which the office turns out to have all: a save without an answer has arrived. */
export async function forgetDraft(name: DraftKey) {
  const key = keyOf(name, (await loadPerson()).id ?? '');
  void storage.remove({ key });
  void storage.remove({ key: markOf(key) });
}

/** The same as a query, for a `LoadedForm`. */
export const useStoredDraft = <Form extends object>(name: DraftKey | undefined) =>
  useQuery({ queryKey: ['draft', name], queryFn: () => loadDraft<Form>(name) });

/**
 * Stores what has been entered until the form removes it, even if the app is killed.
 * If `name` changes meanwhile, the draft under the former name stays as it is.
 */
export function useDraft<Form extends object>(name: DraftKey | undefined, form: Form, isChanged: boolean) {
  const owner = usePerson().data?.id;
  const key = name && owner ? keyOf(name, owner) : undefined;
  useSentMark(key);
  const pen = usePen();

  const write = useEffectEvent((to: DraftKey) => pen.write(to, form));
  useEffect(() => {
    if (key && isChanged) write(key);
  }, [key, form, isChanged]);

  /** Removes the draft: the next form starts empty. */
  function remove() {
    pen.stop();
    if (key) void storage.remove({ key });
  }
  useFollowed(() => {
    pen.finish();
    const written = key && loadOr(key, null);
    const forgetMark = () => void (key && storage.remove({ key: markOf(key) }));
    return {
      refused: forgetMark,
      /** Removes the draft, unless the broker has gone on typing since. */
      async saved() {
        if (!key || !sameContent(await loadOr(key, null), await written)) return;
        void storage.remove({ key });
        forgetMark();
      },
    };
  });
  return { remove };
}

export type Draft = ReturnType<typeof useDraft>;
