import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isWeb } from '../../core/native/platform';
import { ScrollTabBar } from '../../widgets/page/tabs/ScrollTabBar';

type Props = { isUp: boolean; children: ReactNode };

/**
 * Tabs that can slide away under the head of the page. What they hold is always as high as without them, so nothing in
 * it changes its size on the way; its lists end with `listEnd`.
 */
export function RisingTabs({ isUp, children }: Props) {
  const [rise] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isUp ? -ScrollTabBar.height : 0;
    Animated.timing(rise, { toValue, duration: 200, useNativeDriver: !isWeb }).start();
  }, [rise, isUp]);

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.tabs, { transform: [{ translateY: rise }] }]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // To whatever gets the focus, a browser also scrolls what is only hidden.
  window: { flex: 1, overflow: isWeb ? ('clip' as 'hidden') : 'hidden' },
  tabs: { flex: 1, marginBottom: -ScrollTabBar.height },
});

/** Keeps the last row in sight while the tabs are there. */
export const listEnd = { paddingBottom: ScrollTabBar.height };
