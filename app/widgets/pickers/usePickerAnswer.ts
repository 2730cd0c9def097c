import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { closeRoute } from '../../core/navigation/navigation';
import { type AnswerEvent, answerPicker } from '../../core/navigation/openPicker';
import { globalToast, toastFailure } from '../../core/toast';

type Options<Answer> = {
  /** Whether this was chosen before. That is no change: the picker only closes. */
  isUnchanged?: (answer: Answer) => boolean;
  /** May ask the server first. Resolves with the reason if the choice isn't allowed. */
  check?: (answer: Answer) => Promise<string | void>;
};

/** Returns a function that sends the choice to the screen that opened the picker, and closes the picker. */
export function usePickerAnswer<Answer>(
  event: AnswerEvent<Answer>,
  { isUnchanged, check }: Options<NoInfer<Answer>> = {},
) {
  const { key } = useRoute();
  const state = useRef<'open' | 'asking' | 'closed'>('open');
  useEffect(() => {
    state.current = 'open';
    return () => {
      state.current = 'closed';
    };
  }, []);

  async function isAllowed(answer: Answer) {
    try {
      const objection = await check?.(answer);
      if (objection) globalToast.show(objection);
      return !objection;
    } catch (error) {
      toastFailure(error);
      return false;
    }
  }

  return async (answer: Answer) => {
    if (state.current !== 'open') return;
    if (isUnchanged?.(answer)) {
      state.current = 'closed';
      return closeRoute(key);
    }
    state.current = 'asking';
    const allowed = await isAllowed(answer);
    // If the broker has left the picker meanwhile, he has chosen nothing.
    if (state.current !== 'asking') return;
    state.current = allowed ? 'closed' : 'open';
    if (!allowed) return;
    answerPicker(event, answer);
    // A notification may have opened another screen above it.
    closeRoute(key);
  };
}
