/*
 * Shows each class of customers as a page of its own, with one add button shared by all of them.
 * The lists report their scrolling to `slideAway`, which moves that button. The selected page is
 * an index into `classes`, and an open filter locks the pages.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { push } from '../core/navigation/navigation';
import { colors } from '../core/theme/theme';
import { orderFollowTypes } from '../domain/customers/customers';
import { items } from '../domain/enumItems';
import { useIsFilterOpen } from '../widgets/filters/bar/useIsFilterOpen';
import { useSlideAway } from '../widgets/lists/scrolling/useSlideAway';
import { PagedTabs } from '../widgets/page/tabs/PagedTabs';
import { SearchTabBar } from '../widgets/page/tabs/SearchTabBar';
import { Soon } from '../widgets/page/tabs/Soon';
import { AddCustomerButton } from './lists/AddCustomerButton';
import { FilteredCustomers } from './lists/FilteredCustomers';
import { trackEvent } from './lists/customerUsage';

/**
 * Tab names, pages and the index all rely on this one order.
 */
const classes = items(orderFollowTypes);

export function CustomerTab() {
  const { slide, slideAway } = useSlideAway();
  const [index, setIndex] = useState(0);
  const isFilterOpen = useIsFilterOpen();

  // Being told the current index again must not be counted as a switch, so it returns before
  // `trackEvent`.
  function goTo(next: number) {
    if (next === index) return;
    setIndex(next);
    trackEvent('SWITCH_TABS', { 落地标签: classes[next].name });
  }

  // `locked` keeps the page in place while a filter is open, as the filter belongs to the list of
  // that page.
  return (
    <View style={[styles.page, { paddingTop: useSafeAreaInsets().top }]}>
      <PagedTabs
        tabs={classes.map(({ name }) => name)}
        index={index}
        onIndexChange={goTo}
        locked={isFilterOpen}
        tabBar={(bar) => (
          <SearchTabBar {...bar} entrance="CUSTOMER" onSearch={() => push('CustomerSearch')} />
        )}
      >
        {classes.map(({ id }) => (
          <Soon key={id}>
            <FilteredCustomers place="tab" followType={id} onScroll={slideAway} />
          </Soon>
        ))}
      </PagedTabs>
      <AddCustomerButton slide={slide} from="客户列表" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
});
