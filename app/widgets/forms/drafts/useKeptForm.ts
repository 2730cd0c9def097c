import { type LeaveOptions, useLeaveQuestion } from '../leaving/useLeaveQuestion';
import { useForm } from '../useForm';
import { useKept } from './useKept';

type Options<Form> = LeaveOptions & {
  follow?: Parameters<typeof useForm<Form & object>>[1];
  /** Tells the form from the same one for another record, where the ids among the route's parameters don't. */
  record?: string;
  /** Lays what was entered then over the form as it is now. */
  restore?: (form: Form, typed: Partial<Form>) => Form;
};

/**
 * What the broker writes. The form asks before he gives it up, and when the session ends it is there again as soon as
 * he is back in the same place.
 */
export function useKeptForm<Form extends object>(
  start: Form | (() => Form),
  { follow, record, restore = laidOver, onLeave }: Options<Form> = {},
) {
  const { typed, resume, ...fields } = useForm(start, follow);
  useKept(typed, (earlier) => resume((form) => restore(form, earlier)), record);
  const isChanged = !!typed;
  useLeaveQuestion(isChanged, { onLeave });
  return { ...fields, isChanged };
}

const laidOver = <Form>(form: Form, typed: Partial<Form>): Form => ({ ...form, ...typed });
