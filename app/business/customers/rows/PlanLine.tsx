/*
 * Turns the plan status of a customer's order into a coloured line, which is plain text for
 * readers and a button for others. The button hands `open` to `guard` with the right it needs, and
 * `open` reports the tap before it goes to the plan.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { guard } from '../../../core/session/permissions';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, text } from '../../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { CustomerListRecord } from '../../../domain/customers/customerOrder';
import { planStatuses } from '../../../domain/viewings/viewingPlans';
import { openPlanOfCustomer } from '../../plans/openPlanOfCustomer';

type Props = { order: CustomerListRecord; isReadOnly: boolean };

/** The status of the customer's viewing plan. A tap opens the plan, or starts one. */
export function PlanLine({ order: { orderId, planStatus }, isReadOnly }: Props) {
  // A missing status and a code that `planStatuses` doesn't know both end up falsy, and so count
  // as "no plan yet" below.
  const status = planStatus && planStatuses[planStatus as keyof typeof planStatuses];
  // `ORDER` is red only if `planStatuses` has a text for it, because the check for a missing text
  // comes first.
  const color = !status ? colors.active : planStatus === 'ORDER' ? colors.danger : '#1FA62F';
  // Without a status, "无" keeps the normal text colour: the active colour would make it look like
  // something to tap.
  if (isReadOnly) return <Text style={[styles.text, status && { color }]}>{status || '无'}</Text>;

  // The reports are sent in here, not in `onPress`, so nothing is counted unless `guard` runs
  // this.
  function open() {
    sendBuryingPointAndSave('客户管理', '看房方案', '进入看房方案', { 订单id: orderId });
    sendBuryingPointAndSave('营销工具', '看房方案', '进入看房方案', { 入口: '客户列表' });
    openPlanOfCustomer({ orderId, planStatus });
  }

  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={() => void guard('KIV_LOOK_ROOM_PLAN', open)}
      style={styles.line}
    >
      <Text style={[styles.text, { color }]}>{status || '批量推荐房源，快速预约客户'}</Text>
      <IconFont name="jiantou" size={10} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
});
