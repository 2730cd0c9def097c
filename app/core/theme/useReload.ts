import type { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';

import { isWeb } from '../native/platform';

/** In ms. Each further pause is twice as long. */
const FIRST = 1000;
const LONGEST = 60_000;

/**
 * Phones don't load a picture again that has failed, as in a lift. The returned function does, as long as the picture
 * is shown and has this source.
 */
export function useReload(source: unknown) {
  const picture = useRef<Image>(null);
  const next = useRef<{ pause: number; timer?: ReturnType<typeof setTimeout> }>({ pause: FIRST });
  const address = source && typeof source === 'object' && 'uri' in source ? source.uri : source;
  const [failed, setFailed] = useState<unknown>();
  useEffect(() => {
    const { current } = next;
    return () => {
      clearTimeout(current.timer);
      current.pause = FIRST;
    };
  }, [address]);

  function reload() {
    if (isWeb) return;
    setFailed(address);
    const { current } = next;
    clearTimeout(current.timer);
    current.timer = setTimeout(() => void picture.current?.reloadAsync(), current.pause);
    current.pause = Math.min(current.pause * 2, LONGEST);
  }
  return { picture, reload, hasFailed: !!failed && failed === address };
}
