import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState, useSyncExternalStore } from 'react';

import { type Beginning, openForm, type OpenForm } from './record/openForm';

/** Shows a form that may have been opened by another screen, such as the step before. */
export function useOpenForm<Form extends object>(openedForm: OpenForm<Form>) {
  const {
    form,
    stored,
    isInDoubt = false,
  } = useSyncExternalStore(openedForm.record.subscribe, openedForm.record.now);
  const { record, holdsMore, begins } = openedForm;
  const { change, fill, reset } = record;
  return {
    /** As the broker sees it. */
    form,
    /** The record as it was last loaded or saved. */
    stored,
    /** The form as it is right now, for what goes on after an answer. */
    latest: () => record.now().form,
    /** The last save got no answer, so the record may be another one by now. */
    isInDoubt,
    change,
    /** Sets values that the broker hasn't typed. */
    fill,
    reset,
    holdsMore,
    begins,
    /** For `useSave` and `FormPage`. */
    openedForm,
  };
}

export type FormState<Form extends object> = ReturnType<typeof useOpenForm<Form>>;

/**
 * A form whose input isn't kept, such as that of a sign-in or a filter. Whatever else a broker writes goes through
 * `useRecordForm`.
 */
export function useForm<Form extends object>(
  start: Form | (() => Form),
  { name = '', shape = {}, ...more }: Partial<Omit<Beginning<Form>, 'start' | 'screen'>> = {},
) {
  const screen = use(NavigationRouteContext)?.key ?? '';
  const [openedForm] = useState(() => openForm({ screen, name, start, shape, ...more }));
  return useOpenForm(openedForm);
}
