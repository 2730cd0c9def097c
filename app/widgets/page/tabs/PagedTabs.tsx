import { Children, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';

import { isAt } from '../../../core/native/measures';
import { isIOS, isWeb } from '../../../core/native/platform';
import { forgetTouch } from '../../../core/native/touch/doubleTaps';
import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { ScrollView } from '../../../core/theme/ScrollView';
import { FrontContext } from '../front/useIsFront';
import { ScrollTabBar } from './ScrollTabBar';
import type { TabBarProps } from './SearchTabBar';

/** How long the strip takes at most to reach a tapped tab, in ms. On a busy phone it also starts late. */
const LONGEST_WAY = 3000;
/** How long a tap on the way there is ignored at most, in ms. */
const LONGEST_HOLD = 500;
/** How long an Android may take to draw the pages in a new width, in ms. */
const REDRAWING = 100;

type Props = {
  tabs: string[];
  index: number;
  onIndexChange: (index: number) => void;
  /** No swiping while something on the page needs the finger. The tabs can still be tapped. */
  locked?: boolean;
  tabBar?: (bar: TabBarProps) => ReactNode;
  /** One page for each tab, in their order. */
  children: ReactNode;
};

/** Pages to swipe through under a bar of tabs. A page is built when it is first seen, and kept. */
export function PagedTabs({
  tabs,
  index,
  onIndexChange,
  locked = false,
  tabBar = plainBar,
  children,
}: Props) {
  const isFront = useContext(FrontContext);
  const [seen, setSeen] = useState([index]);
  const see = (page: number) => {
    if (!seen.includes(page)) setSeen([...seen, page]);
  };
  see(index);

  // Can change in a browser.
  const { width } = useWindowDimensions();
  const strip = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const [start] = useState({ x: index * width, y: 0 });
  const place = useRef<number>(undefined);
  const drawnWidth = useRef(width);
  const wayEnds = useRef(0);

  // A tap would stop an iPhone's strip halfway, and open a row of the page that is leaving.
  const [arrivedAt, setArrivedAt] = useState(index);
  const isOnTheWay = isIOS && arrivedAt !== index;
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
    // The strip already starts there. Scrolling it would cost another layout of the page.
    if (isFirst && !index) return;
    const go = (animated: boolean) => strip.current?.scrollTo({ x: index * width, animated });
    go(!isFirst && !isResized);
    wayEnds.current = Date.now() + LONGEST_WAY;
    if (!isResized) return;
    // An Android moves the strip before its pages get wider, and so perhaps not far enough.
    const again = setTimeout(() => wayEnds.current && go(false), REDRAWING);
    return () => clearTimeout(again);
  }, [index, width]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    if (isAt(x, index * width)) {
      wayEnds.current = 0;
      setArrivedAt(index);
    }
    // On the way to a tapped tab the pages in between only pass by: they aren't built.
    if (Date.now() < wayEnds.current) return;
    const page = Math.round(x / width);
    see(page);
    // Browsers report more than once that the strip has come to rest.
    if (page === place.current || !isAt(x, page * width)) return;
    place.current = page;
    setArrivedAt(page);
    onIndexChange(page);
  }

  /** A finger or a mouse stops the strip wherever it is. */
  function takeOver() {
    wayEnds.current = 0;
  }
  const browserDrags: ViewProps = {
    onTouchMove: takeOver,
    onPointerMove: ({ nativeEvent }) => void (nativeEvent.buttons && takeOver()),
  };

  return (
    <View style={styles.tabs} {...(isWeb && browserDrags)}>
      {tabBar({ tabs, activeTab: index, goToPage: onIndexChange })}
      <View
        collapsable={false}
        style={[styles.strip, isOnTheWay && styles.untouched]}
        onTouchStart={isOnTheWay ? forgetTouch : undefined}
      >
        <ScrollView
          ref={strip}
          style={styles.strip}
          horizontal
          pagingEnabled
          scrollEnabled={!locked}
          contentOffset={start}
          bounces={false}
          showsHorizontalScrollIndicator={false}
          {...dragHidesKeyboard}
          scrollEventThrottle={16}
          onScrollBeginDrag={takeOver}
          onScroll={follow}
          onMomentumScrollEnd={follow}
        >
          {Children.map(children, (page, number) => (
            <View
              key={tabs[number]}
              // Otherwise a phone takes all that is on the page out of its window and puts it back whenever it turns.
              collapsable={false}
              aria-hidden={number !== index}
              style={{ width, height: '100%' }}
            >
              <FrontContext value={isFront && number === index}>{seen.includes(number) && page}</FrontContext>
            </View>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * When an element gets the focus back, as after a dialog, a browser scrolls to it.
 * So none may keep the focus on a page that was left.
 */
function dropHiddenFocus() {
  const focused = document.activeElement as HTMLElement | null;
  if (focused?.closest('[aria-hidden="true"]')) focused.blur();
}

const plainBar = (bar: TabBarProps) => <ScrollTabBar {...bar} />;

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  strip: { flex: 1 },
  untouched: { pointerEvents: 'box-only' },
});
