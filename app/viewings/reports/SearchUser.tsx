import { StyleSheet, View } from 'react-native';

import { space } from '../../core/theme/theme';
import { Page } from '../../widgets/page/Page';
import { SearchBox } from '../../widgets/search/SearchBox';

/** No screen opens this one, because reports pick leasing agents from a list. It has no search behind it. */
export const SearchUser = () => (
  <Page title="选择招商人员">
    <View style={styles.box}>
      <SearchBox autoFocus={false} accessibilityLabel="搜索招商人员" />
    </View>
  </Page>
);

const styles = StyleSheet.create({ box: { padding: space.medium } });
