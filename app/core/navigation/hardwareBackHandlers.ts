import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { goBack, navigationRef } from './navigation';
import { NO_WAY_BACK } from './stackRouter';

type Handler = () => boolean | undefined | void;

const handlers: Handler[] = [];

/**
 * Hears the hardware back key for as long as the component is shown, its screen in front and `isListening` true.
 * Answering true keeps the press from all others.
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

/** The last one to register is asked first. When nobody wants the press, the screen closes, or the app where nothing lies below. */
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
