import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { Interrupted } from '../../core/http/failures';
import { pickersClosed } from '../../core/navigation/frontScreen';
import type { Shape } from './record/edits';
import type { DraftOptions } from './record/keepDraft';
import type { Load } from './record/openForm';
import { type LeaveOptions } from './leaving/useLeaveQuestion';
import { useForm } from './useForm';
import { useKeptInput } from './useKeptInput';

type Options<Form> = Shape<Form> &
  LeaveOptions &
  Omit<DraftOptions, 'name'> & {
    /**
     * Names the record, and what the form is for if that differs. What is typed comes back only there. A form inside
     * another one is named after it.
     */
    record: string;
    start: Form | (() => Form);
    /**
     * Loads the record again, in the form's shape, as it has to be right before a save. A new record has none. `stored`
     * is the record so far, for what the server doesn't tell every time. `isRepeated`: a save got no answer, and may
     * have made the record.
     */
    load?: Load<Form>;
    /** `start` comes from the page below, and so may be out of date. */
    isOld?: boolean;
  };

/** A record, and what the broker has changed in it. Nothing of that is lost, whatever happens to either. */
export function useRecordForm<Form extends object>({
  record,
  start,
  load,
  isOld,
  draft,
  offer,
  onLeave,
  onSave,
  ...shape
}: Options<Form>) {
  const state = useForm(start, shape, `${useRoute().name} ${record}`);
  const { own } = state;
  useKeptInput(state, { draft, offer, onLeave, onSave });
  useLayoutEffect(() => own.loadWith(load));

  useEffect(() => {
    if (!isOld) return;
    const closing = new AbortController();
    const take = async () => {
      const newest = await own.load()!(closing.signal, own.record.now().record, false);
      await pickersClosed(own.screen);
      if (!closing.signal.aborted) own.record.renew(newest);
    };
    // If it fails, the record is loaded again before it is saved.
    take().catch(() => {});
    return () => closing.abort(new Interrupted());
  }, [own, isOld]);

  return state;
}
