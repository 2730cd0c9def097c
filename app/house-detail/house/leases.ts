import { APIS } from '../../core/http/apis';

/** Where the details of houses for rent and for sale differ. */
export const leases = {
  RENT: {
    record: APIS.getRoomKivDetail,
    /** Says that a house has changed. Screens opened from the detail get it as `eventName`. */
    changed: 'roomKivDetailRefresh',
    confirmInvalid: APIS.confirmRoomApplyInValid,
    sold: '已租',
  },
  SALE: {
    record: APIS.getSaleRoomKivDetail,
    changed: 'saleRoomDetailRefresh',
    confirmInvalid: APIS.confirmRoomApplyInValidSale,
    sold: '已售',
  },
} as const;

export type HouseLease = keyof typeof leases;
