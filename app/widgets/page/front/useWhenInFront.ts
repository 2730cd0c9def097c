import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

import { useIsFront } from './useIsFront';

/**
 * Returns a function that runs the action at once, or, behind another screen, once
 * when this one is in front again.
 */
export function useWhenInFront(action: () => void) {
  const isFront = useIsFront();
  const navigation = useContext(NavigationContext);
  // A ref keeps the returned function the same when the screen comes or goes. With a
  // new one, long lists would be drawn again.
  const isFrontNow = useRef(isFront);
  const isDue = useRef(false);
  const act = useEffectEvent(action);

  useEffect(() => {
    isFrontNow.current = isFront;
    if (!isFront || !isDue.current) return;
    isDue.current = false;
    act();
  }, [isFront]);

  return () => {
    // A screen that is just being left hasn't been drawn again yet.
    if (isFrontNow.current && navigation?.isFocused() !== false) action();
    else isDue.current = true;
  };
}
