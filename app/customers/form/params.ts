import type {
  ChatContact,
  LeadForCustomer,
  PackageClueRecord,
  PlanForCustomer,
  VisitorForCustomer,
} from '../../domain/customers/customerSources';

/** Where the form was opened, for the usage points. */
type From = { from?: string };

/** Nothing for a new customer, `orderId` for a known one, or what is to become a customer. */
export type CustomerFormParams =
  | (From & { type?: undefined; orderId?: string })
  | (From & { type: 'dillAdd'; item: LeadForCustomer })
  | (From & { type: 'dillAddClue'; item: PackageClueRecord })
  | (From & { type: 'SHARE_CLUE'; shareClueId: string; shareClueNo?: string; orderId?: '' })
  /** `orderId` is set if the contact is already a customer. */
  | (From & { type: 'dillAddIm'; item: ChatContact; orderId?: string })
  | (From & { type: 'visitor'; orderData: VisitorForCustomer })
  /**
   * `roomIds` tell plans apart. `opening` comes back with the customer. `onCallBack` runs when the form closes, whether or
   * not it was saved.
   */
  | (From & {
      type: 'plan';
      planDetail: PlanForCustomer;
      roomIds?: string[];
      isSavePlan?: boolean;
      opening?: number;
      onCallBack?: () => void;
    });

export type Variant = NonNullable<CustomerFormParams['type']> | 'new' | 'edit';
