import type { DraftKey } from '../../../core/storage/storageKeys';
import { type LeaveOptions, useLeaveQuestion } from '../leaving/useLeaveQuestion';
import { useForm } from '../useForm';
import { useDraft } from './useDraft';
import { useKept } from './useKept';

type Options<Form> = LeaveOptions & {
  follow?: Parameters<typeof useForm<Form & object>>[1];
  /** Tells the form from the same one for another record, where the ids among the route's parameters don't. */
  record?: string;
  /** Lays what was entered then over the form as it is now. */
  restore?: (form: Form, typed: Partial<Form>) => Form;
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
  const { typed, resume, ...fields } = useForm(start, follow);
  const { remove: removeDraft } = useDraft(draft, fields.form, fields.isChanged);
  useKept(draft ? undefined : typed, (earlier) => resume((form) => restore(form, earlier)), record);
  const isChanged = !!typed;
  useLeaveQuestion(isChanged && !draft, { onLeave });
  return { ...fields, isChanged, removeDraft };
}

const laidOver = <Form>(form: Form, typed: Partial<Form>): Form => ({ ...form, ...typed });
