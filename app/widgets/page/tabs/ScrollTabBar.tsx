/*
 * Draws tab labels in a sideways scrolling strip and reports taps through `goToPage`. It keeps no
 * choice of its own: the owner passes `activeTab` back, and `useChosenInSight` then scrolls to
 * that label, using the widths that the strip and each tab report from their layout.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space } from '../../../core/theme/theme';
import type { TabBarProps } from './SearchTabBar';
import { useChosenInSight } from './useChosenInSight';

type Props = TabBarProps & {
  /** Larger and darker, for a few important tabs. */
  isLarge?: boolean;
};

/** Any number of tabs in a strip that scrolls sideways. It keeps the chosen one in sight. */
function Bar({ tabs, activeTab, goToPage, isLarge }: Props) {
  // The hook takes this margin off both ends of the strip's width, so it must equal the padding of
  // the content, or the last labels would stop at the wrong place.
  const { strip, labelAt } = useChosenInSight({ tabs, activeTab, margin: MARGIN });
  return (
    <ScrollView
      {...strip}
      role="tablist"
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      {...dragHidesKeyboard}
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
          {...labelAt(index)}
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

const HEIGHT = 44;
/**
 * Each tab adds 8 of its own, so the first label starts `space.medium` from the edge.
 */
const MARGIN = space.medium - 8;
/**
 * Carries its height along, for layouts that have to reckon with it.
 */
export const ScrollTabBar = Object.assign(Bar, { height: HEIGHT });

/**
 * The label is 43 high: a line of 41 and an underline of 2. The underline is there but transparent
 * on the other tabs, so choosing one doesn't move its text.
 */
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
