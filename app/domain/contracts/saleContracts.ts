import type { Nullable } from '../nullable.ts';

/** A picture or PDF file. It gets its `id` from the office. */
export type ContractFile = {
  id?: string;
  imgUrl: string;
  directionEnum?: 'HORIZONTAL' | 'VERTICAL';
};

/** What a picture shows. Only exclusive entrustments need more than the first three kinds. */
export type EntrustImageType =
  | 'PROPERTY'
  | 'POWER_OF_ATTORNEY'
  | 'IDCARD'
  | 'PROPERTY_OTHER'
  | 'POWER_OTHER'
  | 'CHECK_RECORD'
  | 'POWER_CONTRACT';

export type EntrustImage = ContractFile & {
  entrustImageTypeEnum?: EntrustImageType | null;
  entrustImageTypeEnumDesc?: string | null;
};

/** An owner's entrustment of a sale to a broker. Prices are in 万元. */
export type RoomEntrustRecord = {
  roomNo: string;
  roomId: string;
  entrustPrice: number | null;
  propertyPrice: number | null;
  evaluationPrice: number | null;
  entrustStartime: number | null;
  entrustEndtime: number | null;
  remark: string | null;
  /** The broker who has entered it. */
  operatorId: string;
  entrustStatusEnum: 'PASS' | 'TO_AUDIT' | (string & {});
  exclusiveEntrust: boolean;
  entrustImages: readonly EntrustImage[] | null;
} & Nullable<OwnerPapers>;

/**
 * Certificates of the house and papers of its owner. The house has one of two certificates, the owner is a
 * person or a company.
 */
export type OwnerPapers = {
  roomPropertyNumber: string;
  /** The newer kind of certificate has a province, a year and a number. */
  realEstateProvince: string;
  realEstateDate: string;
  realEstateNumber: string;
  ownersCardId: string;
  businessLicense: string;
};

/** As a form sends it: prices as they were typed, days as "2026-01-31". */
type Typed<Record, Field extends keyof Record> = Omit<Record, Field> & { [Name in Field]: string | null };

type EntrustFigures =
  'entrustPrice' | 'propertyPrice' | 'evaluationPrice' | 'entrustStartime' | 'entrustEndtime';

/** Forms send all pictures in one list, and again in a list for each group. */
export type EntrustGroups = Record<
  'propertyData' | 'evaluationData' | 'cardIdData' | 'checkRecordData' | 'powerContractData',
  EntrustImage[]
>;

export type SentEntrust = Partial<Typed<RoomEntrustRecord, EntrustFigures> & EntrustGroups> & {
  roomNo: string;
  /** The same as `cardIdData`. The form that confirms an entrustment sends it under this name. */
  CardIdData?: readonly EntrustImage[];
  /** Whether the broker confirms an entrustment that others have entered. */
  confirmEnum?: 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID';
};

/** How many pictures of this kind an edit has added and removed. */
export type EntrustImageEdit = {
  addCount: number;
  deleteCount: number;
  entrustImageTypeEnum: EntrustImageType;
};

export const committeeKinds = { NORMAL: '普通委卖', EXCLUSIVE: '独家委卖' } as const;

/** What a file of the contract shows. `REVOKE` is evidence for ending the contract early. */
export type CommitteeImageType = 'CONTRACT' | 'QR_CODE' | 'REVOKE';

export type CommitteeImage = ContractFile & {
  committeeImageTypeEnum?: CommitteeImageType | null;
  committeeImageTypeEnumDesc?: string | null;
};

/** Why the office has sent a contract back. */
export type CommitteeAuditReason =
  'PROPERTY_NUMBER_ERROR' | 'TIME_LIMIT_ERROR' | 'DATA_ERROR' | 'QR_CODE_BLUR';

/** A registered sales contract (委卖). Shenzhen has these in place of entrustments. */
export type SaleCommitteeRecord = {
  committeeId: string;
  roomNo: string;
  roomId: string;
  saleCommitteeTypeEnum: keyof typeof committeeKinds;
  propertyNumber: string | null;
  /** 万元 */
  committeePrice: number | null;
  committeeStarttime: number | null;
  committeeEndtime: number | null;
  certificationNumber: string;
  /** "MODIFIED": sent back to be corrected. */
  saleCommitteeAuditTypeEnum: 'PASS' | 'TO_AUDIT' | 'MODIFIED' | (string & {});
  reasonTypeEnumList?: readonly CommitteeAuditReason[] | null;
  images: readonly CommitteeImage[] | null;
  /** Asks to end the contract early. */
  revoke?: boolean | null;
  revokeRemark?: string | null;
};

type CommitteeFigures = 'committeePrice' | 'committeeStarttime' | 'committeeEndtime';

export type SentCommittee = Partial<Typed<SaleCommitteeRecord, CommitteeFigures>> & {
  roomNo: string;
  roomId: string;
};

/** A file that joins a stored contract has its kind also under the name that entrustments use. */
export type JoiningImage = CommitteeImage & {
  entrustImageTypeEnum?: CommitteeImageType | null;
  entrustImageTypeEnumDesc?: string | null;
};

/** The edit's new files, and the ones that it removes. */
export type SentCommitteeEdit = Omit<SentCommittee, 'images'> & {
  images: readonly JoiningImage[];
  saveImages: readonly JoiningImage[];
  deleteImages: readonly CommitteeImage[];
};
