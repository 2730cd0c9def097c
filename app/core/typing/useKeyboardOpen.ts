import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

function subscribe(tell: () => void) {
  const heard = [
    Keyboard.addListener('keyboardDidShow', tell),
    Keyboard.addListener('keyboardDidHide', tell),
  ];
  return () => heard.forEach((one) => one.remove());
}

/** Whether the phone's keyboard takes the lower half of the window. What isn't needed meanwhile makes room. */
export const useKeyboardOpen = () => useSyncExternalStore(subscribe, () => Keyboard.isVisible());
