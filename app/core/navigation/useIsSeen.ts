import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(changed: () => void) {
  const subscription = AppState.addEventListener('change', changed);
  return () => subscription.remove();
}

/** Whether the broker looks at this screen: nothing lies over it, nor over the app. */
export function useIsSeen() {
  const isAppSeen = useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');
  return useIsFocused() && isAppSeen;
}
