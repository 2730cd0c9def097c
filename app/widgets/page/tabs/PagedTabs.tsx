import { Children, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { isWeb } from '../../../core/native/platform';
import { forgetTouch } from '../../../core/native/touch/doubleTaps';
import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { ScrollView } from '../../../core/theme/ScrollView';
import { FrontContext } from '../front/useIsFront';
import { ScrollTabBar } from './ScrollTabBar';
import type { TabBarProps } from './SearchTabBar';
import { usePageStrip } from './usePageStrip';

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

  const { width, strip, takeOver, takesNoTap } = usePageStrip({ index, onIndexChange, onSight: see });
  const browserDrags: ViewProps = {
    onTouchMove: takeOver,
    onPointerMove: ({ nativeEvent }) => void (nativeEvent.buttons && takeOver()),
  };

  return (
    <View style={styles.tabs} {...(isWeb && browserDrags)}>
      {tabBar({ tabs, activeTab: index, goToPage: onIndexChange })}
      <View
        collapsable={false}
        style={[styles.strip, takesNoTap && styles.untouched]}
        onTouchStart={takesNoTap ? forgetTouch : undefined}
      >
        <ScrollView
          {...strip}
          style={styles.strip}
          horizontal
          pagingEnabled
          scrollEnabled={!locked}
          bounces={false}
          showsHorizontalScrollIndicator={false}
          {...dragHidesKeyboard}
          scrollEventThrottle={16}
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

const plainBar = (bar: TabBarProps) => <ScrollTabBar {...bar} />;

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  strip: { flex: 1 },
  untouched: { pointerEvents: 'box-only' },
});
