/*
 * Builds test data for the customer form: a whole form from a few given fields, and an order with
 * three contacts.
 */
import type { CustomerOrder, OrderContact } from '../../../domain/customers/customerOrder';
import { type CustomerForm, emptyForm } from '../customerForm';

/**
 * The given part is spread last, so it replaces the empty values, and a key that is explicitly
 * undefined does so too.
 */
export const formWith = (part: Partial<CustomerForm>): CustomerForm => ({ ...emptyForm('new'), ...part });

const contact = (orderContactEnum: OrderContact['orderContactEnum'], phone: string, major = false) => ({
  orderContactEnum,
  phone,
  major,
});

/** Has one number of each kind, and is shared with other brokers. */
export const sharedOrder = {
  orderId: '9',
  orderPersonId: '1',
  cooperation: true,
  orderFollowTypeEnum: 'FOLLOWING',
  orderContactModels: [
    contact('CALLER', '13700000001'),
    contact('PHONE_FROM_CUSTOMER', '13700000002', true),
    contact('PHONE_FROM_BROKER', '13700000003'),
  ],
} as Partial<CustomerOrder> as CustomerOrder;
