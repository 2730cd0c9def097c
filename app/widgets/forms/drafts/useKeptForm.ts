import type { DraftKey } from '../../../core/storage/storageKeys';
import { type LeaveOptions, useLeaveQuestion } from '../leaving/useLeaveQuestion';
import type { Merging } from '../newest/overNewest';
import { useForm } from '../useForm';
import { useFollowed } from './unanswered';
import { useDraft } from './useDraft';
import { useKept } from './useKept';

type Options<Form> = LeaveOptions &
  Merging<Form> & {
    /** Identifies the record, if the ids among the route's parameters don't. */
    record?: string;
    /** Stores the form on the phone under this name until it is saved. Leaving it then asks nothing. */
    draft?: DraftKey;
  };

/**
 * `useForm` for everything that a broker writes. It asks before changes are lost,
 * and restores them when he opens the form again after the session has ended.
 */
export function useKeptForm<Form extends object>(
  start: Form | (() => Form),
  { record, draft: draftName, onLeave, onSave, ...merging }: Options<Form> = {},
) {
  const { kept, restore, followSave, ...fields } = useForm(start, merging);
  useFollowed(followSave);
  const draft = useDraft(draftName, fields.form, fields.isChanged);
  useKept(draftName ? undefined : kept, restore, record);
  const isChanged = !!kept;
  useLeaveQuestion(isChanged && !draftName, { onLeave, onSave });
  return { ...fields, isChanged, draft };
}
