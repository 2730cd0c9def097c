/*
 * Reports the outcome of a booking to the usage statistics: a save or a cancel goes to the page's
 * usage record, while a failure is sent as an event of its own with the failure text.
 */
import { failureText } from '../../core/http/failures';
import { sendBuryingAllDetailPoint } from '../../core/usage';
import { usePageUsage } from '../../core/usePageUsage';
import type { BookingType } from './bookingTypes';

const MODULES = ['CUSTOMER_MANAGEMENT', 'TAKE_LOOK'] as const;
const events: Partial<Record<BookingType, '预约带看' | '补录带看'>> = {
  ADD: '预约带看',
  REPLENISH: '补录带看',
};

/** Sends how the booking of a new viewing has ended: saved, cancelled or refused. */
export function useBookingUsage(type: BookingType) {
  // Undefined for EDIT and FINISH. The hook below still has to run for them, as React needs the
  // same hooks in each render.
  const event = events[type];
  const end = usePageUsage(...MODULES, event);
  return {
    done: () => end({ 操作结果: '成功' }),
    cancelled: () => end({ 操作结果: '取消' }),
    failed(error: unknown) {
      const reason = failureText(error);
      // Nothing is sent for a type without an event, or if failureText gives no text.
      if (event && reason) sendBuryingAllDetailPoint(...MODULES, `${event}失败`, reason);
    },
  };
}
