import { useNavigation } from '@react-navigation/native';

import { type AppEvents, useAppEvent } from '../../events';

/**
 * Handles taps in a view that the phone draws, but only while this screen is in front: screens above may have
 * such views too, and by the second half of a double tap the first has opened one.
 */
export function useTap<Name extends keyof AppEvents>(name: Name, act: (payload: AppEvents[Name]) => void) {
  const navigation = useNavigation();
  useAppEvent(name, (payload) => {
    if (navigation.isFocused()) act(payload);
  });
}
