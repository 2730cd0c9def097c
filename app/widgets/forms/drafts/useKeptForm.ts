import type { DraftKey } from '../../../core/storage/storageKeys';
import { type LeaveOptions, useLeaveQuestion } from '../leaving/useLeaveQuestion';
import { sameContent } from '../rows/sameContent';
import { useForm } from '../useForm';
import { useDraft } from './useDraft';
import { useKept } from './useKept';

type Options<Form> = LeaveOptions & {
  follow?: Parameters<typeof useForm<Form & object>>[1];
  /** Tells the form from the same one for another record, where the ids among the route's parameters don't. */
  record?: string;
  /** Lays what was entered then over the form as it is now. `replaced` are the same fields as they were before that. */
  restore?: (form: Form, typed: Partial<Form>, replaced: Partial<Form>) => Form;
  /** Under this name the form stays on the phone until `removeDraft`, so that leaving it asks nothing. */
  draft?: DraftKey;
};

/**
 * What the broker writes. The form asks before he gives it up, and when the session ends it is there again as soon as
 * he is back in the same place.
 */
export function useKeptForm<Form extends object>(
  start: Form | (() => Form),
  { follow, record, restore = laidOver, draft, onLeave }: Options<Form> = {},
) {
  const { typed, replaced, resume, ...fields } = useForm(start, follow);
  const { remove: removeDraft } = useDraft(draft, fields.form, fields.isChanged);
  useKept(
    !draft && typed && replaced ? { typed, replaced } : undefined,
    (kept) => {
      const earlier = restore(fields.form, kept.typed, kept.replaced);
      // What may not be kept may have been all that was typed.
      if (sameContent(earlier, fields.form)) return false;
      resume(() => earlier);
    },
    record,
  );
  const isChanged = !!typed;
  useLeaveQuestion(isChanged && !draft, { onLeave });
  return { ...fields, isChanged, removeDraft };
}

const laidOver = <Form>(form: Form, typed: Partial<Form>): Form => ({ ...form, ...typed });
