import { isLoaded, loadAsync } from 'expo-font';
import { use, useLayoutEffect, useState } from 'react';

import { DrawingContext } from '../drawing';

const files = {
  /** Looks handwritten. It has the characters of all names. */
  TsangerXWZ: require('../../../assets/fonts/handwritten.ttf'),
  /** For headlines */
  PangMenZhengDao: require('../../../assets/fonts/heavy.ttf'),
};

export type Typeface = keyof typeof files;

/**
 * Loads the typeface when a text first needs it. A poster isn't captured before
 * that. Until then, and if loading fails, the text uses the phone's own.
 */
export function useTypeface(name?: Typeface) {
  const drawing = use(DrawingContext);
  const [isThere, setIsThere] = useState(() => !name || isLoaded(name));
  useLayoutEffect(() => {
    if (!name || isThere) return;
    const finish = drawing?.begin() ?? (() => {});
    void loadAsync(name, files[name]).then(() => setIsThere(true), finish);
    return finish;
  }, [drawing, name, isThere]);
  return isThere ? name : undefined;
}
