import type { DraftKey } from '../../../core/storage/storageKeys';
import { type LeaveOptions, useLeaveQuestion } from '../leaving/useLeaveQuestion';
import type { Merging } from '../newest/overNewest';
import { useForm } from '../useForm';
import { useDraft } from './useDraft';
import { useKept } from './useKept';

type Options<Form> = LeaveOptions &
  Merging<Form> & {
    /** Tells the form from the same one for another record, where the ids among the route's parameters don't. */
    record?: string;
    /** Under this name the form stays on the phone until it is saved, so that leaving it asks nothing. */
    draft?: DraftKey;
  };

/**
 * What the broker writes. The form asks before he gives it up, and when the session ends it is there again as soon as
 * he is back in the same place.
 */
export function useKeptForm<Form extends object>(
  start: Form | (() => Form),
  { record, draft: draftName, onLeave, onSave, ...merging }: Options<Form> = {},
) {
  const { kept, restore, ...fields } = useForm(start, merging);
  const draft = useDraft(draftName, fields.form, fields.isChanged);
  useKept(draftName ? undefined : kept, restore, record);
  const isChanged = !!kept;
  useLeaveQuestion(isChanged && !draftName, { onLeave, onSave });
  return { ...fields, isChanged, draft };
}
