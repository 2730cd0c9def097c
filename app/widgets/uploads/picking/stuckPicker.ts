import { reloadAppAsync } from 'expo';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { isAndroid } from '../../../core/native/platform';
import { rescuePhoto } from './lostPhotos';

const open = new Set<Promise<unknown>>();

/** Returns the answer of the phone's camera or album, which counts as open until then. */
export function fromPicker<Answer>(answer: Promise<Answer>) {
  open.add(answer);
  return answer.finally(() => open.delete(answer));
}

/**
 * For the start of the app. Android may close the app's window behind the camera while the scripts run on. The
 * camera then never answers, and no other one would open until the scripts have started again, too.
 */
export function useFreePicker() {
  useEffect(() => {
    if (!isAndroid || !open.size) return;
    const restart = () => void rescuePhoto().then(() => reloadAppAsync());
    if (AppState.currentState === 'active') return restart();
    const coming = AppState.addEventListener('change', (state) => state === 'active' && restart());
    return () => coming.remove();
  }, []);
}
