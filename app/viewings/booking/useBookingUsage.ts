import { useEffect, useRef } from 'react';

import { failureText } from '../../core/http/failures';
import { sendBuryingAllDetailPoint, sendBuryingDetailPoint, sendBuryingPoint } from '../../core/usage';
import type { BookingType } from './bookingTypes';

const MODULES = ['CUSTOMER_MANAGEMENT', 'TAKE_LOOK'] as const;
const events: Partial<Record<BookingType, string>> = { ADD: '预约带看', REPLENISH: '补录带看' };

/** Records how new viewings end: saved, given up or refused. Changes to stored ones are not counted. */
export function useBookingUsage(type: BookingType) {
  const event = events[type];
  const point = useRef<Promise<string | undefined>>(undefined);
  useEffect(() => {
    if (!event) return;
    point.current = sendBuryingPoint(...MODULES, event);
    void point.current.then((id) => sendBuryingDetailPoint(id, { PAGE_STOP_TIME: null }, false));
  }, [event]);

  const end = (result: string) =>
    void point.current?.then((id) => sendBuryingDetailPoint(id, { 操作结果: result }, true));
  return {
    done: () => end('成功'),
    cancelled: () => end('取消'),
    failed(error: unknown) {
      const reason = failureText(error);
      if (event && reason) sendBuryingAllDetailPoint(...MODULES, `${event}失败`, reason);
    },
  };
}
