import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { failureText } from '../../core/http/failures';
import { closeRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { useBusy } from '../dialogs/useBusy';
import { type Check, firstFault } from './checks';
import type { FormRow } from './FormRow';
import { letGo } from './leaving';

type Options<Form, Answer> = {
  checks?: readonly Check<Form>[];
  /** What the broker has before him. No check speaks of a row that isn't shown. */
  rows?: readonly FormRow<Form>[];
  /**
   * Whatever it throws is told to the broker, and everything typed stays. Requests that take the signal end when the
   * broker ends the waiting.
   */
  send: (form: Form, signal: AbortSignal) => Promise<Answer>;
  doneText?: string;
  /** Tells other screens what has changed. Runs also when the broker has left meanwhile. */
  onDone?: (answer: Answer) => void;
  /** Closes the form once it is saved. */
  closes?: boolean;
  tell?: (text: string) => void;
  explain?: (error: unknown) => string;
};

/** Saves a form: checks it, sends one request at a time, and says how it went. `onCancel` ends the waiting. */
export function useSubmit<Form, Answer = unknown>({
  checks = [],
  rows,
  send,
  doneText,
  onDone,
  closes = false,
  tell = globalToast.show,
  explain = failureText,
}: Options<Form, Answer>) {
  const route = useRoute();
  const { isBusy, whileBusy, onCancel } = useBusy();
  const [isClosing, setIsClosing] = useState(false);

  async function submit(form: Form) {
    if (isBusy || isClosing) return;
    const fault = firstFault(checks, form, rows);
    if (fault) return tell(fault);

    try {
      const answer = await whileBusy((signal) => send(form, signal));
      letGo(route.key);
      if (doneText) tell(doneText);
      onDone?.(answer);
      if (!closes) return;
      // Until it has gone a second tap would save a second record.
      setIsClosing(true);
      closeRoute(route.key);
    } catch (error) {
      const text = explain(error);
      if (text) tell(text);
    }
  }

  return { submit, isBusy: isBusy || isClosing, onCancel };
}
