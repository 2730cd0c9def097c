import type { CustomerOrder } from '../../domain/customers/customerOrder';

/** Book a viewing, change it, finish it, or record one that was never booked. */
export type BookingType = 'ADD' | 'EDIT' | 'FINISH' | 'REPLENISH';

export type BookingParams = {
  title: string;
  type: BookingType;
  orderDetail: CustomerOrder;
  /** Empty for a new viewing. */
  bandLookId: string;
  /** "close" once the broker has seen the guide. */
  guideImg?: string;
};
