import type { OrderContact } from './customerOrder.ts';

/** Chosen or typed: codes, names and numbers all go out as text. */
type Texts =
  | 'customerName'
  | 'companyName'
  | 'orderCompanyIndustryEnum'
  | 'orderThirdPlatformEnum'
  | 'orderThirdPlatformAccount'
  | 'requirement'
  | 'customerTypeEnum'
  | 'orderChannelEnum'
  | 'orderSourceEnum'
  | 'orderLineTypeEnum'
  | 'lineRoom'
  | 'portPersonId'
  | 'portPersonName'
  | 'callTime'
  | 'businessSegmentsEnum'
  | 'requirementTypeEnum'
  | 'intentionType'
  | 'roomDecorationEnum'
  | `intentionCity${'Id' | 'Code' | 'Name'}`
  | `intention${'Region' | 'BusinessArea' | 'Garden' | 'Website'}${'Ids' | 'Names'}`
  | `${'min' | 'max'}${'Area' | 'WorkStation' | 'TotalRent' | 'UnitRent'}`;

/** What ties a new customer to where he came from. */
export type CustomerOrigin = {
  clueId?: string;
  clueStatus?: 'PERSONAL';
  clueManagementId?: string;
  shareClueId?: string;
  /** The city of a lead of the pool, once more */
  intentionCityIds?: string;
  visitorId?: string;
  imUserId?: string;
};

/** A customer as his form sends him. Whatever else is known of him goes along. */
export type SentCustomer = Record<Texts, string> &
  CustomerOrigin & {
    /** Only of one who is known already */
    orderId?: string;
    /** Which prices the broker entered: 0 totals, 1 unit prices */
    orderPriceEnum: 0 | 1;
    orderTypeEnum: 'NORMAL' | 'BIG' | 'SUPER_BIG';
    gardens: readonly { id: string; name: string }[];

    callerNumber: string;
    /** All numbers; the kind of the main one; and those that the broker has added. */
    orderContactSaveFormList: readonly OrderContact[];
    orderContactEnum: OrderContact['orderContactEnum'] | undefined;
    phoneBrokerNumber: readonly OrderContact[];
    phoneFromBrokerNumber: readonly string[];
  };
