import { useEffect, useEffectEvent, useRef } from 'react';

import { failureText } from '../../core/http/failures';
import {
  sendBuryingAllDetailPoint,
  sendBuryingDetailPoint,
  sendBuryingPoint,
  sendBuryingPointAndSave,
} from '../../core/usage';
import type { CustomerFormParams } from './params';

const MODULES = ['CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER'] as const;

/** Tracks that the form was opened, and how that ended. */
export function useCustomerUsage({ from, ...params }: CustomerFormParams) {
  const isEdit = 'orderId' in params && !!params.orderId;
  const point = useRef<Promise<string | undefined>>(undefined);
  const open = useEffectEvent(() => {
    point.current = sendBuryingPoint(...MODULES, isEdit ? 'EDIT_CUSTOMER' : 'ADD_CUSTOMER');
    void point.current.then((id) => sendBuryingDetailPoint(id, { PAGE_STOP_TIME: null }, false));
  });
  useEffect(() => open(), []);

  function end(result: string, pageStop?: boolean) {
    if (!from && !isEdit) return;
    const attributes = { ...(from && { 入口: from }), 操作结果: result };
    void point.current?.then((id) => sendBuryingDetailPoint(id, attributes, pageStop));
  }
  return {
    done: () => end('成功', true),
    left() {
      end('取消');
      if (params.type !== 'dillAddClue') return;
      void sendBuryingPointAndSave('线索管理', '潜客包', '转私', { 操作结果: '取消' });
    },
    failed(error: unknown) {
      const reason = failureText(error);
      if (!reason || (!from && !isEdit)) return;
      sendBuryingAllDetailPoint(...MODULES, from ? 'ADD_CUSTOMER_FAIL' : 'EDIT_CUSTOMER_FAIL', reason);
    },
  };
}
