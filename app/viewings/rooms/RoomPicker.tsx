/*
 * Lets the broker fill the basket of a viewing plan and then go on to the plan itself.
 * `usePlanRooms` holds the plan's form and its basket, and the current tab is derived from that
 * form instead of being kept separately. The customer's wishes set the first filters and the
 * search; without a customer it works the other way round, and the filters in use become his
 * demand when the broker goes on.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CustomerWithPlan } from '../../business/customers/loadCustomerAndPlan';
import { type HouseFilter, noFilter } from '../../business/houses/filters/houseFilter';
import { FlyToCartAnimation } from '../../business/houses/picks/basket/FlyToCartAnimation';
import { RoomLists } from '../../business/houses/picks/RoomLists';
import { RoomSearchHeader } from '../../business/houses/picks/search/RoomSearchHeader';
import { RoomSuggestList } from '../../business/houses/picks/search/RoomSuggestList';
import { useRoomSearch } from '../../business/houses/picks/search/useRoomSearch';
import { push } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import { businessLeaseTypes } from '../../domain/viewings/viewingPlans';
import { confirm } from '../../widgets/dialogs/confirm';
import { PageContainer } from '../../widgets/page/PageContainer';
import { StatusView } from '../../widgets/page/status/StatusView';
import { WithoutKeyboard } from '../../widgets/page/WithoutKeyboard';
import { demandOf, wishesOf } from './demand';
import { PickerFooter } from './PickerFooter';
import { tabsFor } from './roomTabs';
import { usePlanRooms } from './usePlanRooms';

/** `order` is `null` if the plan gets its customer later. */
export function RoomPicker({ order }: { order: CustomerWithPlan | null }) {
  const { key } = useRoute();
  // The kind of the stored plan only helps to pick tabs when the customer's own requirement is
  // missing.
  const tabs = tabsFor(order, order?.plan?.businessLeaseTypeEnum);
  const { plan, cart, ...basket } = usePlanRooms(order, tabs);
  const { form, fill } = plan;
  // Stored plans can be of a kind that has no tab. They keep it until the broker chooses rooms of another one.
  const tab = Math.max(
    0,
    tabs.findIndex(({ type }) => type === form.businessLeaseTypeEnum),
  );
  // Filters are kept by tab index. A list that has reported none has no entry, and `goOn` then
  // falls back to `noFilter`.
  const [filters, setFilters] = useState<Record<number, HouseFilter>>({});
  // Worked out once, on the first render, so that later renders don't replace the wishes the lists
  // started with. There are none without a customer, or if he has no tabs, because `tabs[0]` is
  // needed here.
  const [wishes] = useState(() => (order && tabs.length ? wishesOf(order, tabs[0].kind) : undefined));
  const search = useRoomSearch({
    start: wishes?.search,
    path: '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword',
  });

  function goOn() {
    if (!basket.chosen.length) return globalToast.show('请选择房源');
    // Without tabs `tab` is 0 and nothing is found there, so the plan goes on with an empty
    // detail.
    const shown = tabs.at(tab);
    const planDetail = shown ? demandOf(filters[tab] ?? noFilter, shown) : {};
    // A plan with an order keeps the demand of its customer; only one without gets a text made
    // from the filters.
    if (!form.orderId)
      fill(() => ({ customerDemand: planEntranceSetData('add', planDetail).customerDemand }));
    // The key identifies this very screen to the next one, which a route name couldn't do if the
    // screen were open twice.
    push('ViewingPlan', { draft: form, planDetail, navigationKey: key });
  }

  async function drop() {
    // One room with a reason is enough to add the second warning, since reasons are typed by hand
    // and go with the rooms.
    const hasReasons = form.roomList.some(({ reason }) => reason);
    const question = {
      title: `确定清空已选的${basket.chosen.length}套房源？`,
      content: hasReasons ? '已填写的推荐理由也会清空' : undefined,
    };
    // An empty basket is left alone without asking, and a full one is dropped only after the
    // broker agrees.
    if (basket.chosen.length && (await confirm(question))) basket.drop();
  }

  // The suggestions come after the lists and the footer. The animation stands outside the content
  // view, whose hidden overflow would cut it off on its way.
  return (
    <PageContainer style={styles.page}>
      <RoomSearchHeader title="选择房源(1/2)" placeholder="搜索大厦/楼栋/网点" search={search} />
      <View style={styles.content}>
        {tabs.length ? (
          <RoomLists
            tabs={tabs.map(({ type, kind }) => ({ label: businessLeaseTypes[type], kind }))}
            tab={tab}
            onTab={(index) => fill(() => ({ businessLeaseTypeEnum: tabs[index].type }))}
            basket={basket}
            search={search}
            preset={wishes?.preset}
            onFilter={(index, filter) => setFilters({ ...filters, [index]: filter })}
          />
        ) : (
          <StatusView status="no-data-search" />
        )}
        <WithoutKeyboard>
          <PickerFooter count={basket.chosen.length} onCancel={() => void drop()} onOk={goOn} />
        </WithoutKeyboard>
        <RoomSuggestList search={search} />
      </View>
      <FlyToCartAnimation ref={cart} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  content: { flex: 1, overflow: 'hidden' },
});
