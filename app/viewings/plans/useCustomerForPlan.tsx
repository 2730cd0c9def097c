import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { useAppEvent } from '../../core/events';
import { backAt, whenClosed } from '../../core/navigation/frontScreen';
import { push } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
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

type Awaited = { opening: number; settle: (customer?: PlanCustomer) => void };

let lastOpening = 0;

/**
 * Asks for the customer of a plan: one whom the broker finds, or a new one whom he enters. Settles with none if he gives
 * up.
 */
export function useCustomerForPlan(plan: PlanForCustomer, roomIds: string[]) {
  const { key } = useRoute();
  // All open plans hear of a new customer, also late of one whose form the broker has left. Each takes only the one from
  // the form that it has opened last.
  const awaited = useRef<Awaited>(undefined);
  function take(opening: number | undefined, customer?: PlanCustomer) {
    const asked = awaited.current;
    if (!asked || asked.opening !== opening) return;
    awaited.current = undefined;
    if (customer) globalToast.show('客户新建成功，请发送看房方案～');
    asked.settle(customer);
  }
  useAppEvent('planRefresh', ({ opening, orderId, planTitle, customerDemand }) =>
    take(opening, { orderId, planTitle, customerDemand }),
  );

  const enterOne = () =>
    new Promise<PlanCustomer | undefined>((settle) => {
      const opening = ++lastOpening;
      awaited.current = { opening, settle };
      sendBuryingPointAndSave('客户管理', '看房方案', '新建客户');
      // The form itself can't tell that he has gone back before it was loaded.
      whenClosed('opening', opening, () => take(opening));
      push('AddAndModifyCustomer', {
        type: 'plan',
        planDetail: plan,
        roomIds,
        isSavePlan: true,
        opening,
        onCallBack: () => take(opening),
      });
    });

  async function findOne(): Promise<PlanCustomer | undefined> {
    const chosen = await findCustomer(plan);
    if (chosen === 'new') {
      const entered = await enterOne();
      if (entered) return entered;
      // If the broker has left the form without saving, he can search again.
      await backAt(key);
      return findOne();
    }
    if (!chosen) return undefined;
    const { orderId, linkManName, customerDemand } = chosen;
    sendBuryingPointAndSave('客户管理', '看房方案', '关联客户', { 客户id: orderId });
    return { orderId, planTitle: planTitleFor(linkManName), customerDemand };
  }

  return async () => ((await askIsNewCustomer()) ? enterOne() : findOne());
}
