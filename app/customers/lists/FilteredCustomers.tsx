/*
 * Joins the filter bar, the header for urgency and the paged list into one screen part.
 * `useCustomerList` supplies the filter and the query together, so a choice made in the bar or in
 * the header goes through the same `set`. The place decides which header is used and where its
 * choice is kept: in `demandTypes` for the tab, within `more` elsewhere.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomerListRow } from '../../business/customers/rows/CustomerListRow';
import { useAppEvent } from '../../core/events';
import { colors } from '../../core/theme/theme';
import type { OrderFollowType, OrderRequirementType } from '../../domain/customers/customers';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { moreLabel } from '../../widgets/filters/more/MorePanel';
import { PagedList } from '../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { useMoves } from '../../widgets/lists/scrolling/useMoves';
import { CustomerFilterBar } from './CustomerFilterBar';
import type { ListPlace } from './customerQuery';
import { DemandStatisticsHeader } from './DemandStatisticsHeader';
import { DemandTypeHeader } from './DemandTypeHeader';
import { useCustomerList } from './useCustomerList';

type Props = {
  place: ListPlace;
  followType: OrderFollowType;
  onScroll: (offset: number) => void;
};

export function FilteredCustomers({ place, followType, onScroll }: Props) {
  const { form, filters, customers, amounts } = useCustomerList(followType, place);
  const { values, set } = filters;

  // The handle lets the app event scroll the list from outside. It is null until the list is
  // mounted, hence the optional call.
  const list = useRef<PagedListHandle>(null);
  useAppEvent('customerScrollToStart', () => list.current?.scrollToStart());

  const noteScroll = useMoves(onScroll);

  // The outer view is measured through `onLayout`, and the bar gets that height, which includes
  // the bar itself.
  const { height, onLayout } = useCoveredHeight();

  /** The page "更多" offers the same choice. */
  function setNeed(orderRequirementTypeEnum?: OrderRequirementType) {
    // The other choices in `more` are copied along, since the field is set as a whole and they
    // would be lost otherwise. The label is made from the new values, not the old ones, so that
    // the bar agrees with the choice at once.
    const more = { ...values.more, orderRequirementTypeEnum };
    set('more', more, moreLabel(more));
  }

  const isTab = place === 'tab';
  // The header of the tab passes several kinds, and its label is emptied with the last of them.
  // The other header knows a single kind and reads it from `more`, so a choice made in the panel
  // "更多" shows up there as well.
  const header = isTab ? (
    <DemandTypeHeader
      amounts={amounts}
      value={values.demandTypes}
      onChange={(types, label) => set('demandTypes', types, types.length ? label : '')}
    />
  ) : (
    <DemandStatisticsHeader
      amounts={amounts}
      value={values.more.orderRequirementTypeEnum as OrderRequirementType | undefined}
      onChange={setNeed}
    />
  );

  // The header belongs to customers being followed; for other classes `header` is false. The count
  // of orders is given only outside the tab.
  return (
    <View style={styles.list} onLayout={onLayout}>
      <CustomerFilterBar
        place={place}
        followType={followType}
        form={form}
        filters={filters}
        height={height}
      />
      <PagedList
        ref={list}
        query={customers}
        rowKey="orderId"
        header={followType === 'FOLLOWING' && header}
        countText={isTab ? undefined : (count) => `共为您找到${count}个客户订单`}
        onScroll={noteScroll}
        renderRow={(order) => <CustomerListRow item={order} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: colors.page } });
