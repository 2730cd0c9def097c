import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { screen } from '../../../core/native/metrics';

/** How high the row of tabs is. */
export const TABS_HEIGHT = 44.5;

/** For a view that begins with a filter bar: the `height` under its tabs, once `onLayout` has measured the view. */
export function useCoveredHeight(untilThen = screen.height) {
  const [height, setHeight] = useState(untilThen);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Behind another screen a browser measures nothing.
    if (layout.height) setHeight(layout.height - TABS_HEIGHT);
  }
  return { height, onLayout };
}
