/*
 * Draws a row with an optional search button and a scrolling strip of tab labels. Taps go out
 * through `onSearch` and `goToPage`; the chosen tab comes back in as `activeTab`, and
 * `useChosenInSight` scrolls to it once the strip and all labels have been measured. The type of
 * the props that tab bars share is declared here too.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { IconFont } from '../../../core/theme/IconFont';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';
import { useChosenInSight } from './useChosenInSight';

/** What `PagedTabs` hands to the bar above its pages. */
export type TabBarProps = { tabs: string[]; activeTab: number; goToPage: (index: number) => void };

type Props = TabBarProps & {
  /** Shows a search button on the left. */
  onSearch?: () => void;
  /**
   * Only `CUSTOMER` makes a difference: another value, or none, gives the button for buildings and
   * the narrower spacing.
   */
  entrance?: string;
  /**
   * Comes after the bar's own style, so it wins.
   */
  style?: StyleProp<ViewStyle>;
};

/** The labels of a tab view in a strip that scrolls sideways, with an optional search button before them. */
export function SearchTabBar({ tabs, activeTab, goToPage, onSearch, entrance, style }: Props) {
  // The search button lies outside the strip, so the measured width is just what is left beside
  // it. The space between labels is padding inside each tab and so part of its measured width;
  // that is why no `gap` is passed.
  const { strip, labelAt } = useChosenInSight({ tabs, activeTab });
  const isForCustomers = entrance === 'CUSTOMER';

  return (
    <View style={[styles.bar, style]}>
      {!!onSearch && (
        <ThemedButton type="view" onPress={onSearch}>
          <View style={styles.search}>
            <IconFont name="chaxun" size={15} color={colors.surface} />
            <Text style={styles.searchText}>{isForCustomers ? '搜索客户' : '搜索大厦'}</Text>
          </View>
        </ThemedButton>
      )}
      <ScrollView
        {...strip}
        role="tablist"
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        {...dragHidesKeyboard}
        contentContainerStyle={styles.labels}
      >
        {tabs.map((label, index) => {
          // The label is also the key of its tab, so the labels in one bar have to differ.
          const isActive = index === activeTab;
          return (
            <Pressable
              key={label}
              role="tab"
              aria-selected={isActive}
              onPress={() => goToPage(index)}
              {...labelAt(index)}
              style={[styles.tab, { paddingRight: isForCustomers ? 22 : 16 }]}
            >
              <Text style={[styles.label, isActive && styles.active]}>{label}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * `labels` is as high as the bar, so the whole height of a tab can be tapped and not just its line
 * of text.
 */
const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    marginRight: 10,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 2,
    backgroundColor: '#ccc',
  },
  searchText: { fontSize: 12, color: colors.surface },
  labels: { height: 44 },
  tab: { justifyContent: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: colors.faint },
  active: { fontWeight: '600', color: colors.active },
});
