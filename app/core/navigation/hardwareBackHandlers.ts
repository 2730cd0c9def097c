import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { goBack, navigationRef } from './navigation';
import { NO_WAY_BACK } from './stackRouter';

type Handler = () => boolean | undefined | void;

const handlers: Handler[] = [];

/**
 * Calls `handler` when the hardware back key is pressed, as long as the component is shown,
 * its screen in front and `isListening` true. If it returns true, no other handler is asked.
 */
export function useHardwareBack(handler: Handler, isListening = true) {
  const navigation = useContext(NavigationContext);
  const onPress = useEffectEvent(() => (navigation?.isFocused() ?? true) && handler());
  useEffect(() => {
    if (!isListening) return;
    const hear = () => onPress();
    handlers.push(hear);
    return () => {
      handlers.splice(handlers.indexOf(hear), 1);
    };
  }, [isListening]);
}

/** Asks the newest handler first. If none takes the press, closes the screen, or the app if it is the last one. */
export function answerBackKey(leaveApp: () => void) {
  if ([...handlers].reverse().some((hear) => hear())) return;
  if (hasWayBack()) goBack();
  else leaveApp();
}

function hasWayBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  const state = navigationRef.getRootState();
  return !!state && !NO_WAY_BACK.includes(state.routes[state.index].name);
}
