import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { createPen } from './createPen';

/** Writes a form to the phone; at once when the form closes or the app goes to the back. */
export function usePen() {
  const [pen] = useState(createPen);
  useEffect(() => {
    const away = AppState.addEventListener('change', pen.finish);
    return () => {
      away.remove();
      pen.finish();
    };
  }, [pen]);
  return pen;
}
