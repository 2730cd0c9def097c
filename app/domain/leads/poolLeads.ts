/** A lead of the shared pool: its own broker was too late, or had no use for it. Any broker may take it. */
export type ShareClueRecord = {
  id: string;
  shareClueNo: string;
  /** Not masked: the app does that itself. */
  callerId: string | null;
  clueLevelDesc: string;
  /** Whether anybody has looked up its number. */
  isView: boolean;
  transferWayDesc: string;
  shareClueBusinessTypeDesc: string | null;
  transferTimeDesc: string;
  customerTagDesc: string | null;
  /** Whether the broker may set a tag for the customer. */
  isCustomerTag: boolean;
};

/** An entry of a filter. `countText` is the key under which the server sends its number of leads. */
export type PoolFilterOption = Readonly<{ value: string; label: string; countText?: string }>;

const unlimited = { value: '', label: '不限' } as const;

export const businessType = [
  unlimited,
  { value: 'BUILDING_RENT', label: '写字楼租', countText: 'buildingRentCount' },
  { value: 'BUILDING_SALE', label: '写字楼售', countText: 'buildingSaleCount' },
  { value: 'BUILDING_SHARE', label: '共享办公', countText: 'buildingShareCount' },
  { value: 'SHOP_RENT', label: '商铺租', countText: 'shopRentCount' },
  { value: 'SHOP_SALE', label: '商铺售', countText: 'shopSaleCount' },
  { value: 'FACTORY_RENT', label: '厂房租', countText: 'factoryRentCount' },
  { value: 'FACTORY_SALE', label: '厂房售', countText: 'factorySaleCount' },
] as const satisfies readonly PoolFilterOption[];

/** How a lead got into the pool. Two of the keys contain the server's spelling mistakes. */
export const transferList = [
  unlimited,
  { value: 'NOTANSWERED_TRANSFER', label: '24小时未接听未转私', countText: 'noTansweredTransferCount' },
  { value: 'NOTANSWERED_INVALID', label: '24小时未接听手动转无效', countText: 'noTansweredInvalidCount' },
  { value: 'TIMEOUT_NOT_TRANSFER', label: '已接听超24小时未转私', countText: 'timeoutNotTransferCount' },
  { value: 'MANUAL_INVALID', label: '已接听手动转无效', countText: 'manualInvalidCount' },
  { value: 'OTHER', label: '其他', countText: 'otherCount' },
] as const satisfies readonly PoolFilterOption[];

export const clueLevelList = [
  unlimited,
  { value: 'LEVEL_A_CLUE', label: 'A级线索', countText: 'aClueCount' },
  { value: 'LEVEL_B_CLUE', label: 'B级线索', countText: 'bClueCount' },
  { value: 'LEVEL_C_CLUE', label: 'C级线索', countText: 'cClueCount' },
  { value: 'LEVEL_D_CLUE', label: 'D级线索', countText: 'dClueCount' },
] as const satisfies readonly PoolFilterOption[];

export type BusinessLeaseType = Exclude<(typeof businessType)[number]['value'], ''>;
export type ClueTransferWay = Exclude<(typeof transferList)[number]['value'], ''>;
export type ClueLevel = Exclude<(typeof clueLevelList)[number]['value'], ''>;

type Counts = Record<string, number> | null;

/** The number of leads under each entry of the filters. */
export type ShareClueCount = {
  shareClueRoomTypeCount?: Counts;
  shareClueTransferWayCount?: Counts;
  shareClueClueLevelCount?: Counts;
};

/** How a call to the customer ended, as the broker reports it. */
export const clueCustomerTags = {
  NO_DEMAND: '无需求',
  NOT_CONNECTED: '未接通',
  HARASS: '微商/骚扰',
  PEER: '中介同行',
  RELEASE: '放盘',
  COMPLAINT_THREAT: '投诉威胁',
};
export type ClueCustomerTag = keyof typeof clueCustomerTags;
