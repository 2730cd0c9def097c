/** An owner entrusts the sale of a house to a broker. Prices in 万元. */
export type RoomEntrustRecord = {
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
  entrustImages: { imgUrl: string; entrustImageTypeEnum: string }[] | null;
};

/** The registered contract that takes the place of an entrustment in Shenzhen. */
export type SaleCommitteeRecord = {
  saleCommitteeTypeEnum: 'EXCLUSIVE' | 'ORDINARY';
  propertyNumber: string | null;
  /** 万元 */
  committeePrice: number | null;
  committeeStarttime: number | null;
  committeeEndtime: number | null;
  certificationNumber: string;
  /** "MODIFIED" was sent back for changes. */
  saleCommitteeAuditTypeEnum: 'PASS' | 'TO_AUDIT' | 'MODIFIED' | (string & {});
};
