import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { colors, space } from '../../../core/theme/theme';
import type { TabBarProps } from './SearchTabBar';

type Props = TabBarProps & {
  /** For a few tabs between which much depends. */
  isLarge?: boolean;
};

/** Any number of tabs in a strip that scrolls sideways. It keeps the chosen one in sight. */
function Bar({ tabs, activeTab, goToPage, isLarge }: Props) {
  const strip = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const widths = useRef<number[]>([]);
  const place = useRef(0);

  function showChosen(animated: boolean) {
    const known = widths.current.slice(0, tabs.length);
    if (known.filter(Boolean).length < tabs.length) return;
    const x = middleOf(known, activeTab);
    // Moving the strip costs a layout of the page.
    if (x === place.current) return;
    place.current = x;
    strip.current?.scrollTo({ x, animated });
  }
  const turn = useEffectEvent(() => showChosen(true));
  useEffect(() => turn(), [activeTab]);

  return (
    <ScrollView
      ref={strip}
      role="tablist"
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      {...dragHidesKeyboard}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        place.current = nativeEvent.contentOffset.x;
      }}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map((label, index) => (
        <Pressable
          // Two may have the same name.
          key={index}
          role="tab"
          aria-selected={index === activeTab}
          onPress={() => goToPage(index)}
          onLayout={({ nativeEvent }) => {
            // A screen behind another measures 0 in a browser.
            if (!nativeEvent.layout.width) return;
            widths.current[index] = nativeEvent.layout.width;
            showChosen(false);
          }}
          style={styles.tab}
        >
          <Text style={[styles.label, isLarge && styles.large, index === activeTab && styles.active]}>
            {label}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/** How far the strip is moved for the chosen tab to stand in the middle, or as near to it as the strip goes. */
export function middleOf(widths: readonly number[], chosen: number, room = screen.width - 2 * MARGIN) {
  const sum = (some: readonly number[]) => some.reduce((total, width) => total + width, 0);
  const start = sum(widths.slice(0, chosen));
  const middle = start + widths[chosen] / 2 - room / 2;
  // A label that is too long for the strip shows its beginning.
  return Math.max(Math.min(middle, start, sum(widths) - room), 0);
}

const HEIGHT = 44;
const MARGIN = space.medium - 8;
export const ScrollTabBar = Object.assign(Bar, { height: HEIGHT });

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    height: HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  tabs: { paddingHorizontal: MARGIN },
  tab: { paddingHorizontal: 8 },
  label: {
    height: HEIGHT - 1,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
    fontSize: 14,
    lineHeight: HEIGHT - 3,
    color: '#a8a8a8',
  },
  large: { paddingHorizontal: 7, fontSize: 15, color: colors.text },
  active: { fontWeight: '600', color: colors.accent, borderBottomColor: colors.accent },
});
