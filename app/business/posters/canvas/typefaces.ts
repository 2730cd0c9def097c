import { isLoaded, loadAsync } from 'expo-font';
import { use, useLayoutEffect, useState } from 'react';

import { DrawingContext } from '../drawing';

const files = {
  /** As if written by hand. It knows any name. */
  TsangerXWZ: require('../../../assets/fonts/handwritten.ttf'),
  /** For headlines */
  PangMenZhengDao: require('../../../assets/fonts/heavy.ttf'),
};

export type Typeface = keyof typeof files;

/**
 * The typeface once it is there: the first text that wants it fetches it, and whoever captures the picture waits. Until
 * then, and if it can't be had, the text stands in the phone's own.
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
