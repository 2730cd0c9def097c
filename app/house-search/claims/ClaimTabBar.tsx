/*
 * Draws a row of equally wide tabs with an optional count at the corner. It keeps no state: the
 * active index comes in, and a tap hands the index of the tab back through goToPage.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { CountBadge } from '../../widgets/page/CountBadge';

type Tab = {
  label: string;
  /** The count at the corner. */
  badge?: number;
};

/**
 * PagedTabs supplies activeTab and goToPage, the page adds the labels. The tabs must have the
 * order of the pages, since position is the sole link between them.
 */
type Props = { tabs: readonly Tab[]; activeTab: number; goToPage: (index: number) => void };

export const ClaimTabBar = ({ tabs, activeTab, goToPage }: Props) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ label, badge }, index) => {
      // A badge of 3 is also spoken, as "公盘租，3条新认领". With 0 or undefined the plain label is read
      // and no badge drawn; the "!!" there matters, because a bare 0 would be rendered outside a
      // Text, which React Native doesn't allow.
      const isActive = index === activeTab;
      return (
        <Pressable
          key={index}
          role="tab"
          aria-selected={isActive}
          accessibilityLabel={badge ? `${label}，${badge}条新认领` : label}
          onPress={() => goToPage(index)}
          style={[styles.tab, isActive && styles.active]}
        >
          <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
            {label}
          </Text>
          {!!badge && (
            <CountBadge top={-7} right={4}>
              {badge}
            </CountBadge>
          )}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: 15, paddingHorizontal: space.medium },
  tab: {
    flex: 1,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.active,
  },
  active: { backgroundColor: colors.active },
  label: { fontSize: text.normal, color: colors.text },
  activeLabel: { color: colors.surface },
});
