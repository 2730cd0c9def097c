import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { loadPerson, usePerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { useSentMark } from './unanswered';
import { usePen } from './usePen';

/** A draft belongs to the broker who wrote it. Nobody else who signs in on this phone meets it. */
export const keyOf = (name: DraftKey, owner: string): DraftKey => `${name}${owner}`;

/** What the broker had entered when he left the form; null where there is nothing, or no name to look under. */
export async function loadDraft<Form extends object>(name: DraftKey | undefined) {
  const { id } = await loadPerson();
  return name && id ? loadOr<Partial<Form> | null>(keyOf(name, id), null) : null;
}

/** The same for a `LoadedForm`. */
export const useStoredDraft = <Form extends object>(name: DraftKey | undefined) =>
  useQuery({ queryKey: ['draft', name], queryFn: () => loadDraft<Form>(name) });

/**
 * Keeps what has been entered until the form removes it, also when the app is killed. A form that changes its name
 * on the way leaves the draft under the former name as it was.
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

  /** For `onDone` of the save: the next form starts empty. */
  function remove() {
    pen.stop();
    if (key) void storage.remove({ key });
  }
  return { remove };
}
