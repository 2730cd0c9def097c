import { type ReactNode, useContext, useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { HeldLists } from '../../lists/scrolling/HeldLists';
import { PagePlaceContext } from './pagePlace';
import { BAR_HEIGHT } from './TopBar';

/**
 * Fills the window below the bar. Its lists scroll once the page has been scrolled
 * to its end; until then a finger on them scrolls the page.
 */
export function PageEnd({ isUnderBar, children }: { isUnderBar: boolean; children: ReactNode }) {
  const place = useContext(PagePlaceContext)!;
  const isHeld = !useSyncExternalStore(place.subscribe, place.isAtEnd);
  const windowHeight = useSyncExternalStore(place.subscribe, place.windowHeight);
  return (
    <View style={{ height: windowHeight - (isUnderBar ? BAR_HEIGHT : 0) }}>
      <HeldLists isHeld={isHeld}>{children}</HeldLists>
    </View>
  );
}
