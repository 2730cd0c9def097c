import { StyleSheet, Text, View } from 'react-native';

import { pickPlanRooms } from '../../business/plans/openPlanOfOrder';
import { openPlanRoom, PlanRoomCard } from '../../business/plans/PlanRoomCard';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { useAppEvent } from '../../core/events';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import { planRoomId, type PlanRoom } from '../../domain/viewings/viewingPlans';
import { useRecord } from '../../widgets/details/useRecord';
import { FooterButtons } from '../../widgets/forms/FooterButtons';
import { SortableList } from '../../widgets/lists/sorting/SortableList';
import { StatusView } from '../../widgets/lists/StatusView';
import { Page } from '../../widgets/page/Page';
import { PlanStatusTags } from './PlanStatusTags';
import { usePlanPage } from './usePlanPage';

/** A customer's viewing plan: how far he has got with it, and its rooms in their order. */
export function GenerateViewingPlan({ route }: ScreenProps<'GenerateViewingPlan'>) {
  const { orderId } = route.params;
  const query = useRecord(APIS.getLookRoomPlanDetail, { id: orderId });
  const { record: order, status: orderStatus } = useRecord(APIS.getOrderDetail, { orderId });
  useAppEvent('updatePlanDetails', query.refresh);

  const { record: plan, status, isLoading, retry } = query;
  const { sortRooms, send, isSending } = usePlanPage(orderId, query);
  const wanted = plan?.roomList.filter(({ isOrder }) => isOrder).length;

  return (
    <Page
      title={plan?.planTitle || '看房方案'}
      footer={
        <FooterButtons
          buttons={[
            {
              text: '更新方案',
              isMinor: true,
              disabled: plan === undefined,
              onPress: () => pickPlanRooms({ orderId }),
            },
            { text: '发送客户', disabled: !plan, loading: isSending, onPress: send },
          ]}
        />
      }
    >
      {plan ? (
        <SortableList
          rows={plan.roomList}
          rowKey={planRoomId}
          rowHeight={ROW}
          isFixed={({ isOrder }) => isOrder}
          onPress={openPlanRoom}
          onSorted={sortRooms}
          header={
            <View>
              <View style={styles.facts}>
                <Fact label="客户状态">
                  <PlanStatusTags status={plan.planStatus} />
                </Fact>
                <Fact label="客户需求">
                  <Text style={styles.text}>
                    {order && planEntranceSetData('update', order).customerDemand}
                    {!!orderStatus && (plan.customerDemand || '加载失败')}
                  </Text>
                </Fact>
                <Fact label="更新时间">
                  <Text style={styles.text}>{plan.updateTimeDesc}</Text>
                </Fact>
              </View>
              <Text style={styles.hint}>
                长按可移动房源排序{!!wanted && `，客户已确认想看房源有${wanted}套`}
              </Text>
            </View>
          }
          renderRow={(room, index) => <PlannedRoom room={room} index={index} />}
        />
      ) : (
        <StatusView
          loading={isLoading}
          status={status || (plan === null ? 'no-data-search' : '')}
          onRetry={retry}
        />
      )}
    </Page>
  );
}

const Fact = ({ label, children }: { label: string; children: React.ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}：</Text>
    <View style={styles.value}>{children}</View>
  </View>
);

const PlannedRoom = ({ room, index }: { room: PlanRoom; index: number }) => (
  <View style={styles.room}>
    <PlanRoomCard room={room} index={index} onPress={null} />
    {!!room.reason && (
      <Text numberOfLines={1} style={styles.reason}>
        <Text style={styles.bold}>推荐理由 | </Text>
        {room.reason}
      </Text>
    )}
  </View>
);

const ROW = 138;

const styles = StyleSheet.create({
  facts: { gap: space.small, padding: space.medium },
  fact: { flexDirection: 'row' },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.muted },
  value: { flex: 1 },
  text: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  hint: {
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    fontSize: text.small,
    color: colors.muted,
    backgroundColor: colors.page,
  },
  room: { flex: 1, justifyContent: 'center' },
  reason: {
    marginHorizontal: space.medium,
    paddingHorizontal: space.small,
    fontSize: 13,
    lineHeight: 21,
    color: '#51738B',
    backgroundColor: '#EDF3FC',
  },
  bold: { fontWeight: 'bold' },
});
