import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { context } from '../../../core/session/context';
import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { globalToast } from '../../../core/toast';
import { recordOf } from './recordOf';
import { markOf, useSentMark } from './unanswered';
import { keyOf } from './useDraft';
import { usePen } from './usePen';

/** The keys of all open screens that store what is typed. */
const places: DraftKey[] = [];

/**
 * Stores what a broker is typing, in case the end of the session or of the app closes the screen. When he
 * opens the screen for the same record again, `resume` gets it; it returns false if it already has all of
 * it. Pass undefined as `typed` while there is nothing to store. Leaving the screen removes it, too.
 */
export function useKept<Typed extends object>(
  typed: Typed | undefined,
  resume: (typed: Typed) => void | false,
  record?: string,
) {
  const { name, params } = useRoute();
  const place = `typed ${name} ${record ?? recordOf(params)} ` as const;
  // Set only after the stored text has been handed back, so that it isn't overwritten before.
  const [key, setKey] = useState<DraftKey>();

  const open = useEffectEvent((own: DraftKey, kept: Typed | null) => {
    // Not restored if the broker is already typing, nor on a second screen for the same record.
    const isToRestore = !!kept && !typed && !places.includes(own);
    const isRestored = isToRestore && resume(kept) !== false;
    if (isRestored) globalToast.show('已恢复上次未保存的内容');
    // A save without an answer has arrived: nothing is left of it, or the record has all of it.
    else if (!kept || isToRestore) void storage.remove({ key: markOf(own) });
    setKey(own);
  });
  const close = useEffectEvent(() => {
    if (!key) return;
    // Without a session the screen was closed by its end, otherwise by the broker.
    if (context.managerSid) {
      forget(key);
      void storage.remove({ key: markOf(key) });
    } else if (typed) pen.write(key, typed);
  });
  useEffect(() => {
    let isHere = true;
    void loadPerson().then(async ({ id }) => {
      if (!id) return;
      const own = keyOf(place, id);
      const kept = await loadOr<Typed | null>(own, null);
      if (isHere) open(own, kept);
    });
    return () => {
      isHere = false;
      close();
    };
  }, [place]);

  useSentMark(key);

  const pen = usePen();
  function forget(own: DraftKey) {
    pen.stop();
    void storage.remove({ key: own });
  }
  const write = useEffectEvent((own: DraftKey) => (typed ? pen.write(own, typed) : forget(own)));
  useEffect(() => {
    if (key) write(key);
  }, [key, typed]);
  useEffect(() => {
    if (!key) return;
    places.push(key);
    return () => void places.splice(places.indexOf(key), 1);
  }, [key]);
}
