/*
 * Draws a fixed row of equally wide tabs, some with a red dot. Nothing scrolls, so no label is
 * measured, and the choice stays with the owner: a tap calls `goToPage`, and the new `activeTab`
 * moves the underline.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors } from '../../../core/theme/theme';
import type { TabBarProps } from './SearchTabBar';

/**
 * Tabs are matched by their exact label. A name that isn't among `tabs` marks nothing.
 */
type Props = TabBarProps & {
  /** The tabs with a red dot. */
  marked?: readonly string[];
};

/** A few tabs that share the width of the page. */
export const TextTabBar = ({ tabs, activeTab, goToPage, marked }: Props) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map((label, index) => {
      const isActive = index === activeTab;
      return (
        <Pressable
          key={label}
          role="tab"
          aria-selected={isActive}
          onPress={() => goToPage(index)}
          style={styles.tab}
        >
          <Text style={[styles.label, isActive && styles.active]}>{label}</Text>
          {marked?.includes(label) && <View style={styles.dot} />}
        </Pressable>
      );
    })}
  </View>
);

/**
 * A label's height of 46 is its line of 44 plus the underline of 2. The dot starts 16 to the right
 * of the tab's middle, whatever the length of the label.
 */
const styles = StyleSheet.create({
  bar: {
    height: 46,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  tab: { flex: 1, alignItems: 'center' },
  label: {
    height: 46,
    paddingHorizontal: 10,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
    fontSize: 14,
    lineHeight: 44,
    color: colors.text,
  },
  dot: {
    position: 'absolute',
    top: 10,
    left: '50%',
    width: 8,
    height: 8,
    marginLeft: 16,
    borderRadius: 4,
    backgroundColor: colors.danger,
  },
  active: { fontWeight: 'bold', color: colors.active, borderBottomColor: colors.active },
});
