import type { BusinessSegment, RequirementType } from '../customers/customers.ts';
import type { LeadForCustomer } from '../customers/customerSources.ts';

type Text = string | null;

export const clueTypes = {
  EXTRANET: '预约看房',
  // The server's own spelling.
  DETAIl_AUTHORIZATION: '详情授权',
  TICKET: '400来电',
  TICKET_ME: '自拓来电',
};
export type ClueType = keyof typeof clueTypes;

/** Whether the broker answered the call. */
export const ticketDispositions = { ANSWERED: '已接听', NO_ANSWER: '未接听', BUSY: '占线' };
export type TicketDisposition = keyof typeof ticketDispositions;

/** How the house was promoted that the customer found. */
export type BoothType = 'EXTENSION_BOOTH' | 'PAY_BOOTH' | 'ROLE_AND_PAY_BOOTH';

/** Leads of factories say so here, unlike houses. */
type LeadLeaseType = 'RENT' | 'SALE' | 'SHARE' | 'FACTORY_RENT' | 'FACTORY_SALE';

/** Asks whether this house or product is still on the market. */
export type RoomCheck = { roomId: string; roomTypeEnum: 'RENT' | 'SALE' | 'SHARE' };

/** A call, or an enquiry about a house. The broker makes a customer of it, or declares it useless. */
export type ClueRecord = Omit<
  LeadForCustomer,
  'clueStatus' | 'callTime' | 'callTimeDesc' | 'lineRoom' | 'requirementTypeEnum'
> & {
  clueNo: string;
  /** As text, like "2026-01-31 09:30". */
  callTime: Text;
  clueTypeEnum: ClueType;
  clueTypeEnumDesc: Text;
  boothTypeEnum?: BoothType | null;
  ticketDispositionEnum?: TicketDisposition | null;
  ticketDispositionEnumDesc?: Text;
  /** The recording: the platform's own copy, and one that loads faster. */
  recordUrl?: Text;
  localRecordUrl?: Text;

  /** What the customer looked at: a house or product, an outlet, or only a building. */
  roomId?: Text;
  buildingId?: Text;
  title?: Text;
  businessSegmentsEnum?: BusinessSegment | null;
  leaseTypeEnum?: LeadLeaseType | null;
  leaseTypeEnumDesc?: Text;
  demandType?: 'SHOP' | 'BUILDING' | 'FACTORY' | null;
  requirementTypeEnum?: RequirementType | 'BUILDING' | null;
  cityId?: Text;
  cityCode?: Text;
  cityName?: Text;
};
