import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { isAt } from '../../../core/native/measures';
import { LaidOutContext } from '../../../core/navigation/navigators/Layers';

type Labels = {
  tabs: readonly string[];
  activeTab: number;
  /** The space before the first and after the last label. */
  margin?: number;
  /** The space between two labels. */
  gap?: number;
};

/** For a strip of labels that scrolls sideways: keeps the chosen one in sight. */
export function useChosenInSight({ tabs, activeTab, margin = 0, gap = 0 }: Labels) {
  const strip = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const widths = useRef<{ [part: string]: number | undefined }>({});
  const place = useRef(0);
  const isLaidOut = useContext(LaidOutContext);

  function showChosen(animated: boolean) {
    const room = widths.current.strip;
    const labels = tabs.map((_, index) => widths.current[index]);
    if (!isLaidOut || !room || !labels.every((width) => width !== undefined)) return;
    const x = middleOf(labels, activeTab, room - 2 * margin, gap);
    // Scrolling the strip costs a layout of the page, even if it doesn't move.
    if (isAt(x, place.current)) return;
    place.current = x;
    strip.current?.scrollTo({ x, animated });
  }
  const turn = useEffectEvent(showChosen);
  useEffect(() => turn(true), [activeTab]);
  // Behind another screen a browser scrolls nothing, and whatever is on its way stops there.
  useLayoutEffect(() => {
    turn(false);
    return () => void (place.current = NaN);
  }, [isLaidOut]);

  function measure(part: 'strip' | number, { nativeEvent: { layout } }: LayoutChangeEvent) {
    // A screen behind another measures 0 in a browser.
    if (!layout.width) return;
    widths.current[part] = layout.width;
    showChosen(false);
  }

  return {
    strip: {
      ref: strip,
      onLayout: (event: LayoutChangeEvent) => measure('strip', event),
      scrollEventThrottle: 16,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        place.current = nativeEvent.contentOffset.x;
      },
    },
    labelAt: (index: number) => ({ onLayout: (event: LayoutChangeEvent) => measure(index, event) }),
  };
}

/** How far the strip has to scroll to show the chosen tab in the middle, or as near to it as possible. */
export function middleOf(widths: readonly number[], chosen: number, room: number, gap = 0) {
  const sum = (some: readonly number[]) => some.reduce((total, width) => total + width + gap, 0);
  const start = sum(widths.slice(0, chosen));
  const middle = start + widths[chosen] / 2 - room / 2;
  // A label that is too long for the strip shows its beginning.
  return Math.max(Math.min(middle, start, sum(widths) - gap - room), 0);
}
