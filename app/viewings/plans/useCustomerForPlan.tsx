import { useRef } from 'react';

import { useAppEvent } from '../../core/events';
import { push } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { sendBuryingPoint, sendBuryingPointAndSave } from '../../core/usage';
import type { PlanForCustomer } from '../../domain/customers/customerSources';
import { planTitleFor } from '../../domain/viewings/planEntrance';
import { openDialog } from '../../widgets/dialogs/windows/openDialog';
import { PlanTipDialog } from './PlanTipDialog';
import { type ChosenCustomer, RelatedCustomerModal } from './RelatedCustomerModal';

export type PlanCustomer = { orderId: string; planTitle: string; customerDemand: string };

const askIsNewCustomer = () =>
  openDialog<boolean>((visible, close) => <PlanTipDialog visible={visible} onAnswer={close} />);

const findCustomer = (plan: PlanForCustomer) =>
  openDialog<ChosenCustomer>((visible, close) => (
    <RelatedCustomerModal visible={visible} plan={plan} onChoose={close} />
  ));

/** Asks for the customer of a plan: one whom the broker finds, or a new one whom he enters. */
export function useCustomerForPlan(
  plan: PlanForCustomer,
  roomIds: string[],
  onCustomer: (customer: PlanCustomer) => void,
) {
  // The customer form sends this event to all open plans. Only the one that has opened the form takes the
  // customer.
  const isAwaited = useRef(false);
  useAppEvent('planRefresh', ({ orderId, planTitle, customerDemand }) => {
    if (!isAwaited.current) return;
    isAwaited.current = false;
    globalToast.show('客户新建成功，请发送看房方案～');
    onCustomer({ orderId, planTitle, customerDemand });
  });

  function enterOne(onGivenUp?: () => void) {
    isAwaited.current = true;
    void sendBuryingPoint('客户管理', '看房方案', '新建客户');
    const onCallBack = () => {
      if (isAwaited.current) onGivenUp?.();
      isAwaited.current = false;
    };
    push('AddAndModifyCustomer', { type: 'plan', planDetail: plan, roomIds, isSavePlan: true, onCallBack });
  }

  async function findOne() {
    const chosen = await findCustomer(plan);
    // If the broker leaves the form without saving, he can search again.
    if (chosen === 'new') return enterOne(() => void findOne());
    if (!chosen) return;
    const { orderId, linkManName, customerDemand } = chosen;
    void sendBuryingPointAndSave('客户管理', '看房方案', '关联客户', { 客户id: orderId });
    onCustomer({ orderId, planTitle: planTitleFor(linkManName), customerDemand });
  }

  return async () => {
    if (await askIsNewCustomer()) enterOne();
    else await findOne();
  };
}
