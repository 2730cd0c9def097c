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
  /** Offers to take a customer, in place of opening him. */
  onRelate?: (customer: RelatedCustomer) => void;
};

/** What a search for customers has found, or why it has found nothing. */
export function FoundCustomers({ search: { customers, isWaiting, isIdle }, onRelate }: Props) {
  if (isIdle && !isWaiting) return <SearchHint>输入客户姓名、手机号或意向区域，查找全部客户</SearchHint>;
  // "Nothing found" would speak of the text before, as long as the new one hasn't been searched.
  if (isWaiting && !customers.rows.length) return <StatusView loading />;
  return (
    <View style={styles.list}>
      <PagedList
        query={customers}
        rowKey="orderId"
        countText={null}
        keyboardShouldPersistTaps="handled"
        {...dragHidesKeyboard}
        renderRow={(customer) => <CustomerListRow item={customer} searchType onRelate={onRelate} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
});
