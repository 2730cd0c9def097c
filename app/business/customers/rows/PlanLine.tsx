import { Pressable, StyleSheet, Text } from 'react-native';

import { guard } from '../../../core/session/permissions';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, text } from '../../../core/theme/theme';
import { toastFailure } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { CustomerListRecord } from '../../../domain/customerOrder';
import { planStatuses } from '../../../domain/viewingPlans';
import { LoadingOverlay } from '../../../widgets/dialogs/LoadingOverlay';
import { useBusy } from '../../../widgets/dialogs/useBusy';
import { openPlanOfOrder } from '../../plans/openPlanOfOrder';
import { loadOrderAndPlan } from '../loadOrderAndPlan';

type Props = { order: CustomerListRecord; isReadOnly: boolean };

/** How far the customer's viewing plan has come. A tap opens it, or begins one. */
export function PlanLine({ order: { orderId, planStatus }, isReadOnly }: Props) {
  const { isBusy, whileBusy, onCancel } = useBusy();
  const status = planStatus && planStatuses[planStatus as keyof typeof planStatuses];
  const color = !status ? colors.active : planStatus === 'ORDER' ? colors.danger : '#1FA62F';
  if (isReadOnly) return <Text style={[styles.text, status && { color }]}>{status || '无'}</Text>;

  async function open() {
    const order = await whileBusy((signal) => loadOrderAndPlan(orderId, signal));
    void sendBuryingPointAndSave('客户管理', '看房方案', '进入看房方案', { 订单id: orderId });
    void sendBuryingPointAndSave('营销工具', '看房方案', '进入看房方案', { 入口: '客户列表' });
    openPlanOfOrder(order);
  }

  return (
    <>
      <Pressable
        role="button"
        hitSlop={8}
        onPress={() => guard('KIV_LOOK_ROOM_PLAN', () => void open().catch(toastFailure))}
        style={styles.line}
      >
        <Text style={[styles.text, { color }]}>{status || '批量推荐房源，快速预约客户'}</Text>
        <IconFont name="jiantou" size={10} color={color} />
      </Pressable>
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
});
