import type { PackageClueRecord } from '../customers/customerSources.ts';

/** How far a broker has got with a lead of a package. A tag that stands here not looks like the last one. */
export const packageClueTags = {
  NOT_CONTACT: { text: '未联系', color: '#fff', background: '#FB6041' },
  CONTACTED: { text: '已联系', color: '#59B986', background: '#EAF7F1' },
  TRANSFER_PRIVATE: { text: '已转私', color: '#1295E0', background: '#F1F9FD' },
  IN_THE_COMPLAINT: { text: '投诉中', color: '#fff', background: '#FB6041' },
  REISSUE_CLUE: { text: '补发', color: '#fff', background: '#FB6041' },
};
export type PackageClueTag = keyof typeof packageClueTags;

/** One lead of a package. */
export type PackageLeadRow = PackageClueRecord & {
  id: string;
  tag: PackageClueTag;
  tagDesc: string;
  businessTypeDesc: string;
  allocateTime: number;
  allocateTimeDesc: string;
  packageName: string;
  orderPackageRelationId: string;
  /** The customer who was made from it */
  orderId: string | null;
};

/** Leads that a broker has bought together, for one region. They reach him bit by bit. */
export type LeadPackageRecord = {
  orderPackageRelationId: string;
  name: string;
  regionName: string;
  /** How many have reached him, of how many */
  pushClueMount: number;
  customersQuantity: number;
  clueManagementModelList: readonly PackageLeadRow[];
};
