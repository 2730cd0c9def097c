/*
 * Shows the customer's viewing plan in one of three forms: a section that reports how the query
 * stands, the plan itself, or an invitation to begin one. `ViewingPlanCard` chooses by the query's
 * record and status and passes the plain record on, so `PlanOf` needn't deal with a missing plan.
 * Opening, changing and beginning a plan all go through `withRight`, so the right is asked for at
 * the tap and not while drawing.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { CustomerTag } from '../../business/customers/CustomerTag';
import { pickPlanRooms } from '../../business/plans/openPlanOfCustomer';
import { push } from '../../core/navigation/navigation';
import { guard } from '../../core/session/permissions';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { type ViewingPlanRecord, planStatuses } from '../../domain/viewings/viewingPlans';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import type { RecordQuery } from '../../widgets/details/useRecord';

type Props = { order: CustomerOrder; plan: RecordQuery<ViewingPlanRecord>; canChange: boolean };

const title = '看房方案';
/**
 * Whatever `guard` returns is dropped, so code after a call of `withRight` can't tell whether
 * `act` has run. Steps that depend on the right belong inside `act`.
 */
const withRight = (act: () => void) => void guard('KIV_LOOK_ROOM_PLAN', act);

/** The houses of the customer's viewing plan, or a button to begin one. */
export function ViewingPlanCard({ order, plan, canChange }: Props) {
  // A broker without the right to see plans gets the card, and is told when he taps it.
  if (plan.record === undefined && plan.status !== 'no-permission') {
    // There is no record in this branch, so the child draws nothing and the section has only the
    // query's state to show.
    return (
      <DetailSection title={title} query={plan}>
        {() => null}
      </DetailSection>
    );
  }
  if (plan.record) return <PlanOf order={order} plan={plan.record} canChange={canChange} />;
  // Reached when the record is null, or undefined for lack of permission. If `canChange` is false,
  // too, the result is `false` and the card disappears, because there is neither a plan to see nor
  // one to begin.
  return canChange && <NoPlan order={order} />;
}

/**
 * `plan` changes its meaning here: in `Props` it is the query, in `PlanProps` the loaded record.
 */
type PlanProps = Omit<Props, 'plan'> & { plan: ViewingPlanRecord };

function PlanOf({ order, plan, canChange }: PlanProps) {
  const { orderId } = order;
  const { planTitle, planStatus, updateTimeDesc } = plan;
  const isSettled = planStatus === 'ORDER';
  // Used by the plan's row and by the link 查看方案. `canChange` is passed on inverted, so a broker
  // who may not change the plan can still look at it, read only.
  const open = () => withRight(() => push('GenerateViewingPlan', { orderId, isReadOnly: !canChange }));
  const change = () => withRight(() => pickPlanRooms(order));
  // The header offers 更新方案 only for a plan that isn't settled and that the broker may change. With
  // `planStatus` `ORDER`, or with `canChange` false, it offers 查看方案 instead. A tap on the row
  // below opens the plan in both cases.
  return (
    <DetailSection
      title={title}
      more={isSettled || !canChange ? { text: '查看方案', press: open } : { text: '更新方案', press: change }}
    >
      <Pressable
        role="button"
        onPress={open}
        style={({ pressed }) => [styles.plan, pressed && styles.pressed]}
      >
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {planTitle}
          </Text>
          <CustomerTag tone={isSettled ? 'red' : 'green'}>{planStatuses[planStatus]}</CustomerTag>
        </View>
        <Text style={styles.time}>{updateTimeDesc}</Text>
      </Pressable>
    </DetailSection>
  );
}

function NoPlan({ order }: { order: CustomerOrder }) {
  // The usage event is sent inside `withRight`, so a tap by a broker without the right isn't
  // counted as beginning a plan.
  const begin = () =>
    withRight(() => {
      sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'PLAN_ROOM', '进入创建看房方案', {
        订单id: order.orderId,
      });
      // The same call that changes an existing plan also begins a new one. It gets the whole
      // order, not just the id.
      pickPlanRooms(order);
    });
  return (
    <DetailSection title={title}>
      <View style={styles.none}>
        <Text style={styles.hint}>批量推荐房源，快速预约客户！</Text>
        <ThemedButton type="vacuity" width={120} height={36} onPress={begin}>
          <IconFont name="tianjia" size={12} color={colors.active} /> 新建
        </ThemedButton>
      </View>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  plan: {
    gap: space.small,
    marginHorizontal: space.medium,
    padding: 12,
    borderRadius: radius.medium,
    backgroundColor: colors.page,
  },
  pressed: { opacity: 0.6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flexShrink: 1, fontSize: text.medium, color: colors.text },
  time: { alignSelf: 'flex-end', fontSize: text.small, color: colors.faint },
  none: { alignItems: 'center', gap: space.medium },
  hint: { fontSize: text.normal, color: colors.muted },
});
