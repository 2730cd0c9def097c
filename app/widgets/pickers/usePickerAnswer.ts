import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { closeRoute } from '../../core/navigation/navigation';
import { type AnswerEvent, answerPicker } from '../../core/navigation/openPicker';
import { globalToast, toastFailure } from '../../core/toast';

/**
 * Returns a function that sends the choice to the screen that opened the picker, and closes the
 * picker. `check` may ask the server first: it resolves with the reason if the choice isn't allowed.
 */
export function usePickerAnswer<Answer>(
  event: AnswerEvent<Answer>,
  check?: (answer: NoInfer<Answer>) => Promise<string | void>,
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
