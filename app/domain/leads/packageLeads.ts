import type { PackageClueRecord } from '../customers/customerSources.ts';

/** Progress with a lead of a package. Unknown tags look like `NOT_CONTACT`. */
export const packageClueTags = {
  NOT_CONTACT: { text: '未联系', color: '#fff', background: '#FB6041' },
  CONTACTED: { text: '已联系', color: '#59B986', background: '#EAF7F1' },
  TRANSFER_PRIVATE: { text: '已转私', color: '#1295E0', background: '#F1F9FD' },
  IN_THE_COMPLAINT: { text: '投诉中', color: '#fff', background: '#FB6041' },
  REISSUE_CLUE: { text: '补发', color: '#fff', background: '#FB6041' },
};
export type PackageClueTag = keyof typeof packageClueTags;

export type PackageLeadRow = PackageClueRecord & {
  id: string;
  tag: PackageClueTag;
  tagDesc: string;
  businessTypeDesc: string;
  allocateTime: number;
  allocateTimeDesc: string;
  packageName: string;
  orderPackageRelationId: string;
  /** The customer that it has become. */
  orderId: string | null;
};

/** Leads of one region that a broker has bought together. They arrive over some time. */
export type LeadPackageRecord = {
  orderPackageRelationId: string;
  name: string;
  regionName: string;
  /** How many leads have arrived, and how many he has bought. */
  pushClueMount: number;
  customersQuantity: number;
  clueManagementModelList: readonly PackageLeadRow[];
};
