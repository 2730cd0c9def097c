import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { createPen } from './createPen';

/** Stores a form on the phone, at the latest when it closes or the app goes to the background. */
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
