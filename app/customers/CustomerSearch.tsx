/*
 * Joins one search state to its two views: `search.box` feeds the search bar, and `FoundCustomers`
 * gets the whole search. The bar has no back arrow, so its 取消 action is what leaves the screen.
 */
import { FoundCustomers } from '../business/customers/search/FoundCustomers';
import { useCustomerSearch } from '../business/customers/search/useCustomerSearch';
import { goBack } from '../core/navigation/navigation';
import { colors } from '../core/theme/theme';
import { PageContainer } from '../widgets/page/PageContainer';
import { SearchBar } from '../widgets/search/SearchBar';

/** Finds one of the broker's customers, whatever his class. */
export function CustomerSearch() {
  const search = useCustomerSearch();
  return (
    <PageContainer style={{ backgroundColor: colors.surface }}>
      <SearchBar {...search.box} hasBack={false} action="取消" onAction={goBack} />
      <FoundCustomers search={search} />
    </PageContainer>
  );
}
