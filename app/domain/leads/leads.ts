import type { BusinessSegment, RequirementType } from '../customers/customers.ts';
import type { LeadForCustomer } from '../customers/customerSources.ts';

type Text = string | null;

/** How a lead reached the broker. */
export const clueTypes = {
  EXTRANET: '预约看房',
  // The server's own spelling.
  DETAIl_AUTHORIZATION: '详情授权',
  TICKET: '400来电',
  TICKET_ME: '自拓来电',
};
export type ClueType = keyof typeof clueTypes;

/** Whether the broker took the call. */
export const ticketDispositions = { ANSWERED: '已接听', NO_ANSWER: '未接听', BUSY: '占线' };
export type TicketDisposition = keyof typeof ticketDispositions;

/** What had made the house stand out on which the customer came. */
export type BoothType = 'EXTENSION_BOOTH' | 'PAY_BOOTH' | 'ROLE_AND_PAY_BOOTH';

/** Leads say of factories that they are factories. */
type LeadLeaseType = 'RENT' | 'SALE' | 'SHARE' | 'FACTORY_RENT' | 'FACTORY_SALE';

/** Whether a house or a product of a shared office is still on the market. */
export type RoomCheck = { roomId: string; roomTypeEnum: 'RENT' | 'SALE' | 'SHARE' };

/** A call, or an enquiry about a house, that the broker has yet to make something of. */
export type ClueRecord = Omit<
  LeadForCustomer,
  'clueStatus' | 'callTime' | 'callTimeDesc' | 'lineRoom' | 'requirementTypeEnum'
> & {
  clueNo: string;
  /** As text: "2026-01-31 09:30" */
  callTime: Text;
  clueTypeEnum: ClueType;
  clueTypeEnumDesc: Text;
  boothTypeEnum?: BoothType | null;
  ticketDispositionEnum?: TicketDisposition | null;
  ticketDispositionEnumDesc?: Text;
  /** The call, as the platform keeps it and as a copy near by */
  recordUrl?: Text;
  localRecordUrl?: Text;

  /** What the customer looked at: a house or a product of a shared office, an outlet, or only a building */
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
