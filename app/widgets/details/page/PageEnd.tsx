import { type ReactNode, useContext, useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { HeldLists } from '../../lists/scrolling/HeldLists';
import { PagePlaceContext } from './pagePlace';
import { useBarHeight } from './TopBar';

/**
 * Fills the window below the bar. Its lists scroll once the page has been scrolled
 * to its end; until then a finger on them scrolls the page.
 */
export function PageEnd({ isUnderBar, children }: { isUnderBar: boolean; children: ReactNode }) {
  const place = useContext(PagePlaceContext)!;
  const isHeld = useSyncExternalStore(place.subscribe, place.holdsLists);
  const windowHeight = useSyncExternalStore(place.subscribe, place.windowHeight);
  const barHeight = useBarHeight();
  return (
    <View style={{ height: windowHeight - (isUnderBar ? barHeight : 0) }}>
      <HeldLists isHeld={isHeld} onPull={place.pulled} onLetGo={place.letGo}>
        {children}
      </HeldLists>
    </View>
  );
}
