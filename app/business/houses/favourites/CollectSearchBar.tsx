/*
 * Pads the search field above the favourites and hands each submitted keyword to the caller. It
 * keeps no keyword of its own.
 */
import { StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import { SubmittedSearch } from '../../../widgets/search/SubmittedSearch';

export const CollectSearchBar = ({ onChangeSearch }: { onChangeSearch: (keyword: string) => void }) => (
  <View style={styles.bar}>
    <SubmittedSearch placeholder="请输入关键字" onSearch={onChangeSearch} />
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingVertical: space.small, paddingHorizontal: space.medium },
});
