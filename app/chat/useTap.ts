import { useNavigation } from '@react-navigation/native';

import { type AppEvents, useAppEvent } from '../core/events';

/** Hears what is tapped in a view of the phone, while its screen is in front: screens above it have such views, too. */
export function useTap<Name extends keyof AppEvents>(name: Name, act: (payload: AppEvents[Name]) => void) {
  const navigation = useNavigation();
  useAppEvent(name, (payload) => {
    if (navigation.isFocused()) act(payload);
  });
}
