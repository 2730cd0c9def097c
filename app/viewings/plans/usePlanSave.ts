import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { findPlan, savePlan } from '../../business/plans/savePlan';
import { sharePlan } from '../../business/plans/sharePlan';
import { recordChanged } from '../../business/recordChanged';
import { Explained, RequestFailed } from '../../core/http/failures';
import { isRecordInFront } from '../../core/navigation/frontScreen';
import { closeRoute, push } from '../../core/navigation/navigation';
import { differences } from '../../widgets/forms/record/edits';
import { useSave } from '../../widgets/forms/saving/useSave';
import type { FormState } from '../../widgets/forms/useForm';
import { planChecks, type PlanForm, roomsPart, titleRows } from './planForm';
import type { PlanCustomer } from './useCustomerForPlan';

type Saved = Partial<PlanCustomer> & { planId: string };

/**
 * Saves a plan. One without a customer gets him first, and stays open until the broker sends it. Any other closes
 * together with the first step, in which its rooms were chosen.
 */
export function usePlanSave(
  plan: FormState<PlanForm>,
  askForCustomer: () => Promise<PlanCustomer | undefined>,
) {
  const { key } = useRoute();
  const { isNew, orderId } = plan.form;

  /** Sends a new plan to its customer, and shows its page. */
  function show({ planId, businessLeaseTypeEnum, orderId: customer }: PlanForm) {
    if (!isRecordInFront('GenerateViewingPlan', customer)) push('GenerateViewingPlan', { orderId: customer });
    if (isNew) void sharePlan(planId, businessLeaseTypeEnum);
  }

  /** The customer for whom a new plan was sent, until the office refuses it. */
  const customer = useRef<Partial<PlanCustomer>>(undefined);
  const save = useSave<PlanForm, Saved, Partial<PlanCustomer>>(plan, {
    checks: planChecks,
    rows: titleRows,
    otherParts: [roomsPart],
    ask: async () => (orderId ? {} : (customer.current ??= await askForCustomer())),
    // The customer is set only after the office has agreed. If it refuses, the broker can choose another one.
    async send(complete, { asked, signal }) {
      try {
        return { ...asked, planId: await savePlan({ ...complete, ...asked }, signal) };
      } catch (error) {
        const isRefused = error instanceof Explained && !(error instanceof RequestFailed);
        if (isRefused) customer.current = undefined;
        throw error;
      }
    },
    async findSaved(sent, signal) {
      const found = customer.current;
      // Once the plan has its customer, it is loaded again like any other.
      if (sent.orderId || !found?.orderId) return undefined;
      const planId = await findPlan({ ...sent, ...found }, signal);
      return planId ? { ...found, planId } : undefined;
    },
    about: ({ planTitle }) => planTitle || customer.current?.planTitle,
    // The office keeps one plan for each customer.
    again: 'repeats',
    doneText: orderId ? (isNew ? '方案已保存' : '更新成功') : '关联成功！请发送看房方案给客户吧～',
    tellOthers: recordChanged.plan,
    onDone: (saved) => plan.fill(() => saved ?? {}),
    closes: !!orderId && (() => show(plan.latest())),
  });

  return {
    ...save,
    finish() {
      // It was saved when it got its customer.
      const isSaved = isNew && !!plan.form.planId && !differences(plan.stored, plan.form).length;
      if (!isSaved) return void save.submit();
      plan.openedForm.end();
      closeRoute(key, plan.openedForm.screen);
      show(plan.form);
    },
  };
}
