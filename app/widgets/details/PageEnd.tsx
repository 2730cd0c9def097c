import { type ReactNode, useContext, useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { HeldLists } from '../lists/HeldLists';
import { PagePlaceContext } from './pagePlace';
import { BAR_HEIGHT } from './TopBar';

const fullHeight = screen.height - BAR_HEIGHT - screen.statusButtonHeight;

/**
 * As high as what the bar leaves of the window: where the page ends, the area stands right under the bar and stays.
 * Until then its lists are held, so that a finger on them moves the page.
 */
export function PageEnd({ isUnderBar, children }: { isUnderBar: boolean; children: ReactNode }) {
  const place = useContext(PagePlaceContext)!;
  const isHeld = !useSyncExternalStore(place.subscribe, place.isAtEnd);
  const windowHeight = useSyncExternalStore(place.subscribe, place.windowHeight);
  const height = windowHeight ? windowHeight - (isUnderBar ? BAR_HEIGHT : 0) : fullHeight;
  return (
    <View style={{ height }}>
      <HeldLists isHeld={isHeld}>{children}</HeldLists>
    </View>
  );
}
