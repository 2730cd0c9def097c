import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { screen } from '../../../core/native/metrics';

/** For a view with a filter bar: its `height`, which the bar covers, once `onLayout` has measured it. */
export function useCoveredHeight(untilThen = screen.height) {
  const [height, setHeight] = useState(untilThen);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Behind another screen a browser measures nothing.
    if (layout.height) setHeight(layout.height);
  }
  return { height, onLayout };
}
