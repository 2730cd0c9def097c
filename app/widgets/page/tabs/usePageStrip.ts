import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native';

import { isAt } from '../../../core/native/measures';
import { isIOS, isWeb } from '../../../core/native/platform';
import { LaidOutContext } from '../../../core/navigation/navigators/Layers';
import type { ScrollView } from '../../../core/theme/ScrollView';

/** How long the strip takes at most to reach a tapped tab, in ms. On a busy phone it also starts late. */
const LONGEST_WAY = 3000;
/** How long a tap on the way there is ignored at most, in ms. */
const LONGEST_HOLD = 500;
/** How long an Android may take to draw the pages in a new width, in ms. */
const REDRAWING = 100;

type Options = {
  index: number;
  onIndexChange: (index: number) => void;
  /** Called with the page of which the most is in sight. */
  onSight: (page: number) => void;
};

/** For pages that lie side by side: the strip scrolls to the one with this `index`, and tells to which one he swipes. */
export function usePageStrip({ index, onIndexChange, onSight }: Options) {
  // Can change in a browser.
  const { width } = useWindowDimensions();
  const ref = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const [start] = useState({ x: index * width, y: 0 });
  const place = useRef<number>(undefined);
  /** The page of which the most is in sight. */
  const seen = useRef(index);
  const drawnWidth = useRef(width);
  const wayEnds = useRef(0);

  const [arrivedAt, setArrivedAt] = useState(index);
  useEffect(() => {
    const timer = setTimeout(() => setArrivedAt(index), LONGEST_HOLD);
    return () => clearTimeout(timer);
  }, [index]);

  useEffect(() => {
    if (isWeb) dropHiddenFocus();
    const isResized = drawnWidth.current !== width;
    drawnWidth.current = width;
    if (place.current === index && !isResized) return;
    const isFirst = place.current === undefined;
    place.current = index;
    seen.current = index;
    // The strip already starts there. Scrolling it would cost another layout of the page.
    if (isFirst && !index) return;
    const go = (animated: boolean) => ref.current?.scrollTo({ x: index * width, animated });
    go(!isFirst && !isResized);
    wayEnds.current = Date.now() + LONGEST_WAY;
    if (!isResized) return;
    // An Android moves the strip before its pages get wider, and so perhaps not far enough.
    const again = setTimeout(() => wayEnds.current && go(false), REDRAWING);
    return () => clearTimeout(again);
  }, [index, width]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // In a browser a strip that the next screen has just covered reports once more, as if it stood at the first page.
    if (!nativeEvent.layoutMeasurement.width) return;
    const { x } = nativeEvent.contentOffset;
    if (isAt(x, index * width)) {
      wayEnds.current = 0;
      setArrivedAt(index);
    }
    // On the way to a tapped tab the pages in between only pass by: they aren't built.
    if (Date.now() < wayEnds.current) return;
    const page = Math.round(x / width);
    seen.current = page;
    onSight(page);
    if (isAt(x, page * width)) choose(page);
  }

  function choose(page: number) {
    // Browsers report more than once that the strip has come to rest.
    if (page === place.current) return;
    place.current = page;
    setArrivedAt(page);
    onIndexChange(page);
  }

  const isLaidOut = useContext(LaidOutContext);
  const wasLaidOut = useRef(isLaidOut);
  const turn = useEffectEvent(() => {
    if (isLaidOut === wasLaidOut.current) return;
    wasLaidOut.current = isLaidOut;
    if (!isLaidOut) {
      if (Date.now() >= wayEnds.current) choose(seen.current);
      return;
    }
    wayEnds.current = 0;
    place.current = index;
    seen.current = index;
    ref.current?.scrollTo({ x: index * width, animated: false });
  });
  // In a browser a strip that gets covered stops wherever it is.
  useLayoutEffect(() => turn(), [isLaidOut]);

  /** A finger or a mouse stops the strip wherever it is. */
  function takeOver() {
    wayEnds.current = 0;
  }

  return {
    width,
    takeOver,
    /** A tap would stop an iPhone's strip halfway, and open a row of the page that is leaving. */
    takesNoTap: isIOS && arrivedAt !== index,
    strip: {
      ref,
      contentOffset: start,
      onScrollBeginDrag: takeOver,
      onScroll: follow,
      onMomentumScrollEnd: follow,
    },
  };
}

/**
 * When an element gets the focus back, as after a dialog, a browser scrolls to it.
 * So none may keep the focus on a page that was left.
 */
function dropHiddenFocus() {
  const focused = document.activeElement as HTMLElement | null;
  if (focused?.closest('[aria-hidden="true"]')) focused.blur();
}
