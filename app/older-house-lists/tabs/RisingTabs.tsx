import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isWeb } from '../../core/native/platform';
import { useKeyboardOpen } from '../../core/typing/useKeyboardOpen';
import { ScrollTabBar } from '../../widgets/page/tabs/ScrollTabBar';

type Props = { isUp: boolean; children: ReactNode };

/**
 * Tabs that can slide up under the header. Their content always has its full height, so that nothing is
 * resized on the way. The lists in it need `listEnd` at their end.
 */
export function RisingTabs({ isUp, children }: Props) {
  const [rise] = useState(() => new Animated.Value(0));
  // While he types into a filter, its buttons need the room.
  const isAway = useKeyboardOpen() || isUp;
  useEffect(() => {
    const toValue = isAway ? -ScrollTabBar.height : 0;
    Animated.timing(rise, { toValue, duration: 200, useNativeDriver: !isWeb }).start();
  }, [rise, isAway]);

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.tabs, { transform: [{ translateY: rise }] }]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers scroll hidden content into view when it gets the focus. Clipped content stays in place.
  window: { flex: 1, overflow: isWeb ? ('clip' as 'hidden') : 'hidden' },
  tabs: { flex: 1, marginBottom: -ScrollTabBar.height },
});

/** Keeps the last row visible while the tabs are shown. */
export const listEnd = { paddingBottom: ScrollTabBar.height };
