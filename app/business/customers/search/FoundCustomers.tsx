import { StyleSheet, View } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { colors } from '../../../core/theme/theme';
import { PagedList } from '../../../widgets/lists/PagedList';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { SearchHint } from '../../../widgets/search/SearchHint';
import { CustomerListRow, type RelatedCustomer } from '../rows/CustomerListRow';
import type { useCustomerSearch } from './useCustomerSearch';

type Props = {
  search: ReturnType<typeof useCustomerSearch>;
  /** Shows a button to choose a customer. Then a tap doesn't open him. */
  onRelate?: (customer: RelatedCustomer) => void;
};

/** The results of a search for customers, or why there are none. */
export function FoundCustomers({ search: { customers, isWaiting, isIdle }, onRelate }: Props) {
  if (isIdle && !isWaiting) return <SearchHint>输入客户姓名、手机号或意向区域，查找全部客户</SearchHint>;
  // Until the new text has been searched, "nothing found" would be about the old one.
  if (isWaiting && !customers.rows.length) return <StatusView loading />;
  return (
    <View style={styles.list}>
      <PagedList
        query={customers}
        rowKey="orderId"
        countText={null}
        {...dragHidesKeyboard}
        renderRow={(customer) => <CustomerListRow item={customer} searchType onRelate={onRelate} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
});
