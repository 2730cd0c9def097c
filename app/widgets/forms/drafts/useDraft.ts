import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { loadPerson, usePerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { withoutSecrets } from './createPen';
import { markOf, useSentMark } from './unanswered';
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

  /** The next form starts empty. */
  function remove() {
    pen.stop();
    if (key) void storage.remove({ key });
  }
  /**
   * For a save that is going out. Its answer may come when the broker has left the form, or has gone on typing: then the
   * draft stays.
   */
  function follow(): FollowedDraft {
    pen.finish();
    const written = JSON.stringify(withoutSecrets(form));
    const forgetMark = () => void (key && storage.remove({ key: markOf(key) }));
    return {
      refused: forgetMark,
      async saved() {
        if (!key || JSON.stringify(await loadOr(key, null)) !== written) return;
        void storage.remove({ key });
        forgetMark();
      },
    };
  }
  return { remove, follow };
}

export type Draft = Pick<ReturnType<typeof useDraft>, 'remove' | 'follow'>;
export type FollowedDraft = { saved: () => Promise<void>; refused: () => void };
