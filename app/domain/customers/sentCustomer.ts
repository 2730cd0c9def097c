import type { OrderContact } from './customerOrder.ts';

/** All of these are sent as text, also codes and numbers. */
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

/** The lead, visitor or chat that the new customer comes from. */
export type CustomerOrigin = {
  clueId?: string;
  clueStatus?: 'PERSONAL';
  clueManagementId?: string;
  shareClueId?: string;
  /** The city, which leads of the pool send under this name, too. */
  intentionCityIds?: string;
  visitorId?: string;
  imUserId?: string;
};

/** What the customer form sends. Other fields that the form was opened with are sent back, too. */
export type SentCustomer = Record<Texts, string> &
  CustomerOrigin & {
    /** Missing for a new customer. */
    orderId?: string;
    /** Which prices the broker has entered: 0 totals, 1 unit prices. */
    orderPriceEnum: 0 | 1;
    orderTypeEnum: 'NORMAL' | 'BIG' | 'SUPER_BIG';
    gardens: readonly { id: string; name: string }[];

    callerNumber: string;
    /** All numbers; then the kind of the main number; then the numbers that the broker has added. */
    orderContactSaveFormList: readonly OrderContact[];
    orderContactEnum: OrderContact['orderContactEnum'] | undefined;
    phoneBrokerNumber: readonly OrderContact[];
    phoneFromBrokerNumber: readonly string[];
  };
