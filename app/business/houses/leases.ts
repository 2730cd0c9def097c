import { emit, listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { HouseLease } from '../../domain/houses/houses';

/** Houses for rent and for sale have details of their own. */
export const leases = {
  RENT: {
    detail: 'HouseDetails',
    record: APIS.getRoomKivDetail,
    rejectedSurvey: APIS.getAppointDetailForAudit,
    /** Says that a house has changed. Screens opened from the detail get it as `eventName`. */
    changed: 'roomKivDetailRefresh',
  },
  SALE: {
    detail: 'SellHouseDetails',
    record: APIS.getSaleRoomKivDetail,
    rejectedSurvey: APIS.getSaleAppointDetailForAudit,
    changed: 'saleRoomDetailRefresh',
  },
} as const;

export type HouseEvent = (typeof leases)[HouseLease]['changed'];

// Not left to the detail: a broker may have closed it before the office has answered.
for (const { changed } of Object.values(leases)) {
  listen(changed, (actualUse) => {
    emit('OrderTake');
    emit('refreshHouseList', actualUse);
  });
}
