import type { ComplaintStatus, ComplaintType } from './complaints.ts';

/** A complaint as the server lists it. */
export type ComplaintRecord = {
  id: string;
  createTime: number;
  complaintStatusEnum: ComplaintStatus;
  complaintTypeEnum: ComplaintType;
  complaintReasonEnumDesc: string;
  /** What the office made of it. */
  auditOpinion: string | null;

  // The house
  leaseTypeEnum?: 'RENT' | 'SALE' | 'SHARE' | null;
  roomPropertyEnum?: string | null;
  gardenName?: string | null;
  buildingName?: string | null;
  roomNumber?: string | null;
  /** Shared offices have an outlet and a product in place of the three above. */
  websiteName?: string | null;
  productName?: string | null;

  // Who it is about: a broker, or a rental company
  respondentName?: string | null;
  rentalCompanyId?: string | null;
  rentalCompanyName?: string | null;

  // The lead, where it is about one
  customerNo?: string | null;
  businessTypeDesc?: string | null;
};
