import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { screen } from '../../../core/native/metrics';

export const TABS_HEIGHT = 44.5;

/** For a view with a filter bar at the top: the `height` for the bar, once `onLayout` has measured the view. */
export function useCoveredHeight(untilThen = screen.height) {
  const [height, setHeight] = useState(untilThen);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Behind another screen a browser measures 0.
    if (layout.height) setHeight(layout.height - TABS_HEIGHT);
  }
  return { height, onLayout };
}
