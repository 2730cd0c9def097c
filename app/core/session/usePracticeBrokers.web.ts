import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { type FillIn, signInForm } from '../../../phone/practice/signInForm.web';

/** Lets a tap on a practice broker beside the app fill in the sign-in page while that is in front. */
export function usePracticeBrokers(fillIn: FillIn) {
  const isFront = useIsFocused();
  const fill = useEffectEvent(fillIn);
  useEffect(() => {
    if (!isFront) return;
    signInForm.set((phone, password) => fill(phone, password));
    return () => signInForm.set(undefined);
  }, [isFront]);
}
