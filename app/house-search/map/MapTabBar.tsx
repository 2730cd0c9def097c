/*
 * Puts a back button in front of the search tabs, in one row, and passes the tabs' props through
 * unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { BackButton } from '../../widgets/page/BackButton';
import { SearchTabBar, type TabBarProps } from '../../widgets/page/tabs/SearchTabBar';

export const MapTabBar = (tabs: TabBarProps) => (
  <View style={styles.bar}>
    <BackButton />
    <SearchTabBar {...tabs} style={styles.tabs} />
  </View>
);

/**
 * The bar draws the line, so that it also runs under the back button. The tabs' own border is set
 * to 0.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  tabs: { flex: 1, paddingLeft: 0, borderBottomWidth: 0 },
});
