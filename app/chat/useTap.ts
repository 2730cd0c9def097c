import { useNavigation } from '@react-navigation/native';

import { type AppEvents, useAppEvent } from '../core/events';

/**
 * Handles taps in a view that the phone draws, but only while this screen is in front: screens above may have
 * such views too.
 */
export function useTap<Name extends keyof AppEvents>(name: Name, act: (payload: AppEvents[Name]) => void) {
  const navigation = useNavigation();
  useAppEvent(name, (payload) => {
    if (navigation.isFocused()) act(payload);
  });
}
