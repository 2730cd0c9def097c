import type {
  ChatContact,
  LeadForCustomer,
  PackageClueRecord,
  PlanForCustomer,
  VisitorForCustomer,
} from '../../domain/customers/customerSources';

/** Where the broker comes from, for the record. */
type From = { from?: string };

/** What the customer form opens with: nothing for a new customer, `orderId` for a known one, or what is to become one. */
export type CustomerFormParams =
  | (From & { type?: undefined; orderId?: string })
  | (From & { type: 'dillAdd'; item: LeadForCustomer })
  | (From & { type: 'dillAddClue'; item: PackageClueRecord })
  | (From & { type: 'SHARE_CLUE'; shareClueId: string; shareClueNo?: string; orderId?: '' })
  /** A contact who is a customer already has an `orderId`. */
  | (From & { type: 'dillAddIm'; item: ChatContact; orderId?: string })
  /** `eventName` goes out when the visitor has become a customer. */
  | (From & { type: 'visitor'; orderData: VisitorForCustomer; eventName?: string })
  /** The plan is known by its rooms. `onCallBack` runs when the form closes, whether or not it was saved. */
  | (From & {
      type: 'plan';
      planDetail: PlanForCustomer;
      roomIds?: string[];
      isSavePlan?: boolean;
      onCallBack?: () => void;
    });

export type Variant = NonNullable<CustomerFormParams['type']> | 'new' | 'edit';
