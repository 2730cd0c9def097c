type Bound = number | string | null;

/** What a customer is looking for. Names and ids are joined by commas; "不限" stands for any. */
export type CustomerOrder = {
  orderId?: string;
  customerName?: string | null;

  /** "NORMAL" for an ordinary lease, "SHARE" for shared offices, "SALE". */
  intentionType?: string | null;
  /** "LEASE", "TRANSACTION" and others. */
  businessSegmentsEnum?: string | null;
  requirementTypeEnum?: string | null;

  intentionRegionNames?: string | null;
  intentionRegionIds?: string | null;
  intentionBusinessAreaNames?: string | null;
  intentionBusinessAreaIds?: string | null;
  intentionGardenNames?: string | null;
  intentionGardenIds?: string | null;
  intentionWebsiteNames?: string | null;
  intentionWebsiteIds?: string | null;

  /** ㎡ */
  minArea?: Bound;
  maxArea?: Bound;
  minUnitRent?: Bound;
  maxUnitRent?: Bound;
  minTotalRent?: Bound;
  maxTotalRent?: Bound;
  minPrice?: Bound;
  maxPrice?: Bound;
  minWorkStation?: Bound;
  maxWorkStation?: Bound;

  roomDecorationEnum?: string | null;
  roomDecorationEnumDesc?: string | null;

  planId?: string | null;
  planStatus?: string | null;
  businessLeaseTypeEnum?: string | null;
};
