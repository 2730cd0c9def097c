import type { CustomerOrder } from '../../domain/customers/customerOrder';

/** What the broker does: book a viewing, change it, finish it, or write down one that was never booked. */
export type BookingType = 'ADD' | 'EDIT' | 'FINISH' | 'REPLENISH';

export type BookingParams = {
  title: string;
  type: BookingType;
  orderDetail: CustomerOrder;
  /** Empty for a viewing that isn't stored yet */
  bandLookId: string;
  /** "close" once the guide has been seen */
  guideImg?: string;
};
