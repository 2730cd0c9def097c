import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderWithPlan } from '../../business/customers/loadOrderAndPlan';
import { type HouseFilter, noFilter } from '../../business/houses/filters/houseFilter';
import { FlyToCartAnimation } from '../../business/houses/picks/basket/FlyToCartAnimation';
import { RoomLists } from '../../business/houses/picks/RoomLists';
import { RoomSearchHeader } from '../../business/houses/picks/search/RoomSearchHeader';
import { RoomSuggestList } from '../../business/houses/picks/search/RoomSuggestList';
import { useRoomSearch } from '../../business/houses/picks/search/useRoomSearch';
import { openPicker } from '../../core/navigation/openPicker';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import { businessLeaseTypes } from '../../domain/viewings/viewingPlans';
import { useKept } from '../../widgets/forms/drafts/useKept';
import { useLeaveQuestion } from '../../widgets/forms/leaving/useLeaveQuestion';
import { PageContainer } from '../../widgets/page/PageContainer';
import { StatusView } from '../../widgets/page/status/StatusView';
import { demandOf, wishesOf } from './demand';
import { PickerFooter } from './PickerFooter';
import { tabsFor } from './roomTabs';
import { usePlanRooms } from './usePlanRooms';

/** `order` is `null` if the plan gets its customer later. */
export function RoomPicker({ order }: { order: OrderWithPlan | null }) {
  const { key } = useRoute();
  const { draft, setDraft, cart, ...basket } = usePlanRooms(order);
  useLeaveQuestion(draft.isChanged);

  const tabs = tabsFor(order, order?.plan?.businessLeaseTypeEnum);
  const [tab, setTab] = useState(0);
  useKept(draft.isChanged ? { draft, tab } : undefined, (kept) => {
    const { roomList, planTitle, businessLeaseTypeEnum } = kept.draft;
    setDraft({ ...draft, roomList, planTitle, businessLeaseTypeEnum, isChanged: true });
    setTab(kept.tab);
  });
  const [filters, setFilters] = useState<Record<number, HouseFilter>>({});
  const [wishes] = useState(() => (order && tabs.length ? wishesOf(order, tabs[0].kind) : undefined));
  const search = useRoomSearch({
    start: wishes?.search,
    path: '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword',
  });

  function goOn() {
    if (!basket.chosen.length) return globalToast.show('请选择房源');
    const shown = tabs.at(tab);
    const planDetail = shown ? demandOf(filters[tab] ?? noFilter, shown) : {};
    // A stored plan keeps its type until the broker goes to another tab.
    const isKept = !shown || (!tab && order?.plan);
    const next = {
      ...draft,
      businessLeaseTypeEnum: isKept ? draft.businessLeaseTypeEnum : shown.type,
      customerDemand: draft.orderId
        ? draft.customerDemand
        : planEntranceSetData('add', planDetail).customerDemand,
    };
    openPicker('ViewingPlan', { draft: next, planDetail, navigationKey: key }, setDraft);
  }

  return (
    <PageContainer style={styles.page}>
      <RoomSearchHeader title="选择房源(1/2)" placeholder="搜索大厦/楼栋/网点" search={search} />
      <View style={styles.content}>
        {tabs.length ? (
          <RoomLists
            tabs={tabs.map(({ type, kind }) => ({ label: businessLeaseTypes[type], kind }))}
            tab={tab}
            onTab={setTab}
            basket={basket}
            search={search}
            preset={wishes?.preset}
            onFilter={(index, filter) => setFilters({ ...filters, [index]: filter })}
          />
        ) : (
          <StatusView status="no-data-search" />
        )}
        <PickerFooter count={basket.chosen.length} onCancel={basket.drop} onOk={goOn} />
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
