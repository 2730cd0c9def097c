import { APIS } from '../../core/http/apis';
import type { HouseLease } from '../../domain/houses/houses';

/** Routes, requests and events that differ between houses to let and for sale. */
export const leases = {
  RENT: {
    detail: 'HouseDetails',
    record: APIS.getRoomKivDetail,
    rejectedSurvey: APIS.getAppointDetailForAudit,
    /** The event after a change of a house. Screens that the detail opens get it as `eventName`. */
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
