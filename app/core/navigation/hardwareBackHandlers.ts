import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { goBack, navigationRef } from './navigation';
import { NO_WAY_BACK } from './stackRouter';

type Handler = () => boolean | undefined | void;

const handlers: { hear: Handler; leaves: boolean }[] = [];

function useHandler(handler: Handler, isListening: boolean, leaves: boolean) {
  const navigation = useContext(NavigationContext);
  const onPress = useEffectEvent(() => (navigation?.isFocused() ?? true) && handler());
  useEffect(() => {
    if (!isListening) return;
    const entry = { hear: () => onPress(), leaves };
    handlers.push(entry);
    return () => {
      handlers.splice(handlers.indexOf(entry), 1);
    };
  }, [isListening, leaves]);
}

/**
 * Calls `handler` when the hardware back key is pressed, or Escape in a browser, as long as the component is
 * shown, its screen in front and `isListening` true. If it returns true, no other handler is asked.
 */
export const useHardwareBack = (handler: Handler, isListening = true) =>
  useHandler(handler, isListening, false);

/** The same for a handler that leaves the screen or the app, which Escape never does. */
export const useLeavingBack = (handler: Handler) => useHandler(handler, true, true);

/** Asks the newest handler first. If none takes the press, closes the screen, or the app if it is the last one. */
export function answerBackKey(leaveApp: () => void) {
  if ([...handlers].reverse().some(({ hear }) => hear())) return;
  if (hasWayBack()) goBack();
  else leaveApp();
}

/** Closes what lies over the screen in front, if anything does. */
export const answerEscape = () => void [...handlers].reverse().some(({ hear, leaves }) => !leaves && hear());

function hasWayBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  const state = navigationRef.getRootState();
  return !!state && !NO_WAY_BACK.includes(state.routes[state.index].name);
}
