import type { Told } from '../told.ts';

/** A picture or PDF of a contract. It has an id once the office has taken it. */
export type ContractFile = {
  id?: string;
  imgUrl: string;
  directionEnum?: 'HORIZONTAL' | 'VERTICAL';
};

/** What the pictures of an entrustment show. Only exclusive ones need more than the first three. */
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

/** An owner entrusts the sale of a house to a broker. Prices in 万元. */
export type RoomEntrustRecord = {
  roomNo: string;
  roomId: string;
  entrustPrice: number | null;
  propertyPrice: number | null;
  evaluationPrice: number | null;
  entrustStartime: number | null;
  entrustEndtime: number | null;
  remark: string | null;
  /** Who recorded it. */
  operatorId: string;
  entrustStatusEnum: 'PASS' | 'TO_AUDIT' | (string & {});
  exclusiveEntrust: boolean;
  entrustImages: readonly EntrustImage[] | null;
} & Told<OwnerPapers>;

/** Who owns the house, by one of two certificates, and who he is: a person or a company. */
type OwnerPapers = {
  roomPropertyNumber: string;
  /** The newer certificate is named by its province, its year and its number. */
  realEstateProvince: string;
  realEstateDate: string;
  realEstateNumber: string;
  ownersCardId: string;
  businessLicense: string;
};

/** Typed into a form: prices as they were written, days as "2026-01-31". */
type Typed<Record, Field extends keyof Record> = Omit<Record, Field> & { [Name in Field]: string | null };

type EntrustFigures =
  'entrustPrice' | 'propertyPrice' | 'evaluationPrice' | 'entrustStartime' | 'entrustEndtime';

/** Forms send the pictures in one list, and once more in a list for each group. */
export type EntrustGroups = Record<
  'propertyData' | 'evaluationData' | 'cardIdData' | 'checkRecordData' | 'powerContractData',
  EntrustImage[]
>;

export type SentEntrust = Partial<Typed<RoomEntrustRecord, EntrustFigures> & EntrustGroups> & {
  roomNo: string;
  /** The review's own name for `cardIdData`. */
  CardIdData?: readonly EntrustImage[];
  /** The broker's word on an entrustment that others have recorded. */
  confirmEnum?: 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID';
};

/** How many pictures of one kind an edit has added and removed. */
export type EntrustImageEdit = {
  addCount: number;
  deleteCount: number;
  entrustImageTypeEnum: EntrustImageType;
};

export const committeeKinds = { NORMAL: '普通委卖', EXCLUSIVE: '独家委卖' } as const;

/** What the files of a registered contract are. Revocations bring their own evidence. */
export type CommitteeImageType = 'CONTRACT' | 'QR_CODE' | 'REVOKE';

export type CommitteeImage = ContractFile & {
  committeeImageTypeEnum?: CommitteeImageType | null;
  committeeImageTypeEnumDesc?: string | null;
};

/** What the office wants to have changed. */
export type CommitteeAuditReason =
  'PROPERTY_NUMBER_ERROR' | 'TIME_LIMIT_ERROR' | 'DATA_ERROR' | 'QR_CODE_BLUR';

/** The registered contract that takes the place of an entrustment in Shenzhen. */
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
  /** "MODIFIED" was sent back for changes. */
  saleCommitteeAuditTypeEnum: 'PASS' | 'TO_AUDIT' | 'MODIFIED' | (string & {});
  reasonTypeEnumList?: readonly CommitteeAuditReason[] | null;
  images: readonly CommitteeImage[] | null;
  /** Somebody asks to end it before its time. */
  revoke?: boolean | null;
  revokeRemark?: string | null;
};

type CommitteeFigures = 'committeePrice' | 'committeeStarttime' | 'committeeEndtime';

export type SentCommittee = Partial<Typed<SaleCommitteeRecord, CommitteeFigures>> & {
  roomNo: string;
  roomId: string;
};

/** The files that an edit has brought, and those of the record that it has dropped. */
export type SentCommitteeEdit = SentCommittee & {
  saveImages: readonly CommitteeImage[];
  deleteImages: readonly CommitteeImage[];
};
