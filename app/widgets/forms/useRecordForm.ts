import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { Interrupted } from '../../core/http/failures';
import { pickersClosed } from '../../core/navigation/frontScreen';
import type { DraftName } from '../../core/storage/storageKeys';
import type { LeaveOptions } from './leaving/useLeaveQuestion';
import type { Load } from './record/openForm';
import type { Shape } from './record/edits';
import { useForm } from './useForm';
import { useKeptInput } from './useKeptInput';

type Options<Form> = Shape<Form> &
  LeaveOptions & {
    /**
     * Names the record, and what the form is for if that differs. What is typed comes back only there. A form inside
     * another one is named after it. Empty for one of many new records, such as the next customer.
     */
    record: string;
    start: Form | (() => Form);
    /**
     * Loads the record again, in the form's shape, as it has to be right before a save. A new record has none. `stored`
     * is the record so far, for what the server doesn't tell every time. `isRepeated`: a save got no answer, and may
     * have made the record.
     */
    load?: Load<Form>;
    /** The record is new, though it has `load`: that is for later, when it has been saved once. */
    isNew?: boolean;
    /** `start` comes from the page below, and so may be out of date. */
    isOld?: boolean;
    /** Keeps what is typed on the phone until it is saved, also if he leaves the form: then that needs no question. */
    draft?: DraftName;
    /** Asked before the draft is taken. A function names what he has typed, and stays the same. */
    offer?: string | ((typed: Partial<Form>) => string);
    /** The form is a box beside what he has come to read. It asks him nothing until he `begins` to write there. */
    isBeside?: boolean;
    /** The record can't be changed now, and so takes nothing that was typed before. */
    isClosed?: boolean;
  };

/** A record, and what the broker has changed in it. Nothing of that is lost, whatever happens to either. */
export function useRecordForm<Form extends object>({
  record,
  start,
  load,
  isNew = !load,
  isOld,
  draft,
  offer,
  isBeside,
  isClosed,
  onLeave,
  onSave,
  ...shape
}: Options<Form>) {
  const name = `${useRoute().name} ${record}`;
  const state = useForm<Form>(start, { shape, name, isKnown: !isNew });
  const { openedForm } = state;
  const key = draft && (`${draft}${record && `${record} `}` as const);
  useKeptInput(state, { draft: key, offer, isBeside, isClosed, onLeave, onSave });
  useLayoutEffect(() => openedForm.loadWith(load));

  useEffect(() => {
    // What a save has loaded is at least as new, and it may be on its way now.
    const isDue = () => isOld && !openedForm.saving.isLoaded;
    if (!isDue()) return;
    const closing = new AbortController();
    const take = async () => {
      const newest = await openedForm.load()!(closing.signal, openedForm.record.now().stored, false);
      await pickersClosed(openedForm.screen);
      if (!closing.signal.aborted && isDue()) openedForm.saving.wasLoadedAgain(newest);
    };
    // If it fails, the record is loaded again before it is saved.
    take().catch(() => {});
    return () => closing.abort(new Interrupted());
  }, [openedForm, isOld]);

  return state;
}
