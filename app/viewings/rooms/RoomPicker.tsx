import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderWithPlan } from '../../business/customers/loadOrderAndPlan';
import type { HouseFilter } from '../../business/houses/filters/houseFilter';
import { noFilter } from '../../business/houses/filters/houseFilter';
import { type FlyToCart, FlyToCartAnimation } from '../../business/houses/picks/FlyToCartAnimation';
import { PickRoomList, type TouchPoint } from '../../business/houses/picks/PickRoomList';
import { RoomSearchHeader } from '../../business/houses/picks/RoomSearchHeader';
import { RoomSuggestions } from '../../business/houses/picks/RoomSuggestions';
import { useRoomSearch } from '../../business/houses/picks/useRoomSearch';
import { emit, useAppEvent } from '../../core/events';
import { isIOS } from '../../core/native/playedPhone';
import { screen } from '../../core/native/metrics';
import { openPicker } from '../../core/navigation/openPicker';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { RoomListRecord } from '../../domain/houseRecords';
import { planEntranceSetData } from '../../domain/planEntrance';
import { businessLeaseTypes, planRoomId } from '../../domain/viewingPlans';
import { confirm } from '../../widgets/dialogs/confirm';
import { useLeaveQuestion } from '../../widgets/forms/useLeaveQuestion';
import { StatusView } from '../../widgets/lists/StatusView';
import { PageContainer } from '../../widgets/page/PageContainer';
import { PagedTabs } from '../../widgets/page/PagedTabs';
import { TextTabBar } from '../../widgets/page/TextTabBar';
import { draftFor, toggleRoom } from '../plans/planDraft';
import { demandOf, wishesOf } from './demand';
import { PickerFooter } from './PickerFooter';
import { tabsFor } from './roomTabs';

const MOST = 20;
/** Where the footer counts the picks. */
const CART = { x: 120, y: screen.height - (isIOS ? 100 : 60) };

export function RoomPicker({ order }: { order: OrderWithPlan | null }) {
  const { key } = useRoute();
  const [draft, setDraft] = useState(() => draftFor(order));
  const { roomList } = draft;
  useLeaveQuestion(draft.isChanged);

  const tabs = tabsFor(order, order?.plan?.businessLeaseTypeEnum);
  const [tab, setTab] = useState(0);
  const [filters, setFilters] = useState<HouseFilter[]>([]);
  const [wishes] = useState(() => (order && tabs.length ? wishesOf(order, tabs[0].kind) : undefined));
  const search = useRoomSearch({ start: wishes?.search, path: SUGGESTIONS });

  const [isLocked, setIsLocked] = useState(false);
  useAppEvent('open', () => setIsLocked(true));
  useAppEvent('close', () => setIsLocked(false));

  const change = (rooms: typeof roomList) => setDraft({ ...draft, roomList: rooms, isChanged: true });

  const cart = useRef<FlyToCart>(null);
  function toggle(room: RoomListRecord, touch: TouchPoint) {
    const next = toggleRoom(roomList, { ...room, isOrder: false, reason: null }, order?.plan?.roomList ?? []);
    if (next.length > roomList.length) {
      if (roomList.length >= MOST) return globalToast.show(`最多可选择${MOST}套房源`);
      cart.current?.run(touch, CART);
    }
    change(next);
  }

  /** Only what the customer wants to see stays in a plan that changes its kind. */
  async function mayLeaveTab() {
    if (!roomList.length) return true;
    if (!(await confirm({ title: '切换房源类型将会丢失现有信息，确定切换？' }))) return false;
    change(roomList.filter(({ isOrder }) => isOrder));
    return true;
  }
  function arriveAt(next: number) {
    emit('closeTab');
    if (!search.text) search.forget();
    setTab(next);
  }
  const press = async (next: number) => (await mayLeaveTab()) && arriveAt(next);
  async function swipe(next: number) {
    setTab(next);
    if (await mayLeaveTab()) arriveAt(next);
    else setTab(tab);
  }

  function goOn() {
    if (!roomList.length) return globalToast.show('请选择房源');
    const shown = tabs.at(tab);
    const planDetail = shown ? demandOf(filters[tab] ?? noFilter, shown) : {};
    // A stored plan of shared offices stays one until the broker goes to another tab.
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
          <PagedTabs
            tabs={tabs.map(({ type }) => businessLeaseTypes[type])}
            index={tab}
            onIndexChange={(next) => void swipe(next)}
            locked={isLocked}
            tabBar={(bar) => <TextTabBar {...bar} goToPage={(next) => void press(next)} />}
          >
            {tabs.map(({ type, kind }, index) => (
              <PickRoomList
                key={type}
                kind={kind}
                search={search.keys}
                preset={index ? undefined : wishes?.preset}
                onPresetCleared={search.forget}
                chosen={roomList.map(planRoomId)}
                onToggle={toggle}
                onFilter={(filter) => setFilters(Object.assign([...filters], { [index]: filter }))}
              />
            ))}
          </PagedTabs>
        ) : (
          <StatusView status="no-data-search" />
        )}
        <PickerFooter count={roomList.length} onCancel={() => change([])} onOk={goOn} />
        <RoomSuggestions search={search} />
      </View>
      <FlyToCartAnimation ref={cart} />
    </PageContainer>
  );
}

const SUGGESTIONS = '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword';

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  content: { flex: 1, overflow: 'hidden' },
});
