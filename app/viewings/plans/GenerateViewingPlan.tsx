/*
 * Shows the stored viewing plan of an order, with a footer to change or send it. Two records are
 * loaded side by side: the plan decides what the page shows, while the order supplies just the
 * customer's demand. `usePlanPage` gets the plan's query and gives back the sorting callback for
 * the list and the remaining props for the footer. In read-only mode both the footer and the
 * sorting are left out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { joined } from '../../core/tool/texts';
import { planEntranceSetData } from '../../domain/viewings/planEntrance';
import { useRecord } from '../../widgets/details/useRecord';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { PlanSendBar } from './PlanSendBar';
import { PlanSortableRoomList } from './PlanSortableRoomList';
import { PlanStatusTags } from './PlanStatusTags';
import { usePlanPage } from './usePlanPage';

/** A customer's viewing plan with its status and its rooms in order. */
export function GenerateViewingPlan({ route }: ScreenProps<'GenerateViewingPlan'>) {
  const { orderId, isReadOnly = false } = route.params;
  const query = useRecord(APIS.getLookRoomPlanDetail, { id: orderId });
  // Its failure must not hide the plan, so its status is shown as a text in the demand row and not
  // by the `StatusView`.
  const { record: order, status: orderStatus } = useRecord(APIS.getOrderDetail, { orderId });
  // Both events load the plan again, but not the order.
  useAppEvent('updatePlanDetails', query.refresh);
  useAppEvent('refreshHouseList', query.refresh);

  const { record: plan, status, isLoading, retry } = query;
  // What is left in `bar` goes to `PlanSendBar` as it is, so a value added to the result of
  // `usePlanPage` ends up there too unless it is taken out here.
  const { sortRooms, ...bar } = usePlanPage(orderId, query);
  const rooms = listOf(plan?.roomList);
  // Rooms that the customer has marked. With 2 of 5 marked the hint ends in "客户已确认想看房源有2套"; with
  // none that part is left out.
  const wanted = rooms.filter(({ isOrder }) => isOrder).length;

  // A plan that is there is drawn whatever the status says. Without one, `null` means that the
  // order has no plan and shows the empty page, unless a status from the request comes first;
  // `undefined` is no answer yet.
  return (
    <Page title={plan?.planTitle || '看房方案'} footer={!isReadOnly && <PlanSendBar plan={plan} {...bar} />}>
      {plan ? (
        <PlanSortableRoomList
          roomList={rooms}
          onSorted={isReadOnly ? undefined : sortRooms}
          header={
            <View>
              <View style={styles.facts}>
                <Fact label="客户状态">
                  <PlanStatusTags status={plan.planStatus} />
                </Fact>
                <Fact label="客户需求">
                  <Text style={styles.text}>
                    {order && planEntranceSetData('update', order).customerDemand}
                    {!!orderStatus && '加载失败'}
                  </Text>
                </Fact>
                <Fact label="更新时间">
                  <Text style={styles.text}>{plan.updateTimeDesc}</Text>
                </Fact>
              </View>
              <Text style={styles.hint}>
                {joined(
                  [!isReadOnly && '长按可移动房源排序', !!wanted && `客户已确认想看房源有${wanted}套`],
                  '，',
                )}
              </Text>
            </View>
          }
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

/**
 * The label keeps its width and the value takes the rest of the line, so a long demand wraps
 * beside its label.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}：</Text>
    <View style={styles.value}>{children}</View>
  </View>
);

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
});
