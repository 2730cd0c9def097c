/*
 * Reports how a visit to the customer form ends: saved, left or failed. Whether an order id was
 * given decides between the events for editing and adding, and the returned callbacks build on
 * that. A new customer opened without `from` gets neither an end nor a failure reported.
 */
import { failureText } from '../../core/http/failures';
import { sendBuryingAllDetailPoint, sendBuryingPointAndSave } from '../../core/usage';
import { usePageUsage } from '../../core/usePageUsage';
import type { CustomerFormParams } from './params';

const MODULES = ['CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER'] as const;

/** Tracks that the form was opened, and how that ended. */
export function useCustomerUsage({ from, ...params }: CustomerFormParams) {
  // An empty id counts as none, so the form is then tracked as adding.
  const isEdit = 'orderId' in params && !!params.orderId;
  const endUsage = usePageUsage(...MODULES, isEdit ? 'EDIT_CUSTOMER' : 'ADD_CUSTOMER');

  function end(result: string, hasPageStop?: boolean) {
    if (from || isEdit) endUsage({ ...(from && { 入口: from }), 操作结果: result }, hasPageStop);
  }
  return {
    done: () => end('成功'),
    left() {
      end('取消', false);
      // This point doesn't depend on `from`, so it is sent even where `end` has stayed silent.
      if (params.type !== 'dillAddClue') return;
      sendBuryingPointAndSave('线索管理', '潜客包', '转私', { 操作结果: '取消' });
    },
    failed(error: unknown) {
      const reason = failureText(error);
      if (!reason || (!from && !isEdit)) return;
      sendBuryingAllDetailPoint(...MODULES, from ? 'ADD_CUSTOMER_FAIL' : 'EDIT_CUSTOMER_FAIL', reason);
    },
  };
}
