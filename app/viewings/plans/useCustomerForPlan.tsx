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

/**
 * Asks for the customer of a plan: one whom the broker finds, or a new one whom he enters. Settles with none if he gives
 * up.
 */
export function useCustomerForPlan(plan: PlanForCustomer, roomIds: string[]) {
  // The customer form sends this event to all open plans. Only the one that has opened the form takes the
  // customer.
  const awaited = useRef<(customer?: PlanCustomer) => void>(undefined);
  function take(customer?: PlanCustomer) {
    const settle = awaited.current;
    awaited.current = undefined;
    settle?.(customer);
  }
  useAppEvent('planRefresh', ({ orderId, planTitle, customerDemand }) => {
    if (!awaited.current) return;
    globalToast.show('客户新建成功，请发送看房方案～');
    take({ orderId, planTitle, customerDemand });
  });

  const enterOne = () =>
    new Promise<PlanCustomer | undefined>((settle) => {
      awaited.current = settle;
      void sendBuryingPoint('客户管理', '看房方案', '新建客户');
      push('AddAndModifyCustomer', {
        type: 'plan',
        planDetail: plan,
        roomIds,
        isSavePlan: true,
        onCallBack: () => take(),
      });
    });

  async function findOne(): Promise<PlanCustomer | undefined> {
    const chosen = await findCustomer(plan);
    // If the broker leaves the form without saving, he can search again.
    if (chosen === 'new') return (await enterOne()) ?? findOne();
    if (!chosen) return undefined;
    const { orderId, linkManName, customerDemand } = chosen;
    void sendBuryingPointAndSave('客户管理', '看房方案', '关联客户', { 客户id: orderId });
    return { orderId, planTitle: planTitleFor(linkManName), customerDemand };
  }

  return async () => ((await askIsNewCustomer()) ? enterOne() : findOne());
}
