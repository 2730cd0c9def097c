/** A button for a ready-made range. An empty `max` means no upper limit. */
export type Interval = Readonly<{ min: number; max: number | ''; label: string }>;

/** Each range ends where the next one begins. The last one has no upper limit. */
export const intervals = (...chips: [min: number, label: string][]): readonly Interval[] =>
  chips.map(([min, label], index) => ({ min, max: chips[index + 1]?.[0] ?? '', label }));

/** 元/㎡·月 */
export const RentUnitPriceInterval = intervals(
  [0, '50元以下'],
  [50, '50-80元'],
  [80, '80-100元'],
  [100, '100-150元'],
  [150, '150-200元'],
  [200, '200元以上'],
);

/** 万元/月 */
export const RentTotalPriceInterval = intervals(
  [0, '5千/月以下'],
  [0.5, '5千-8千/月'],
  [0.8, '8千-1万/月'],
  [1, '1-1.5万/月'],
  [1.5, '1.5-2万/月'],
  [2, '2-5万/月'],
  [5, '5万/月以上'],
);

/** 元/月 */
export const ShareTotalPriceInterval = intervals(
  [0, '5千以下'],
  [5000, '5千-1万'],
  [10000, '1-2万'],
  [20000, '2-3万'],
  [30000, '3-5万'],
  [50000, '5万以上'],
);

/** 万元/㎡ */
export const SaleUnitPriceInterval = intervals(
  [0, '1万以下'],
  [1, '1-2万'],
  [2, '2-3万'],
  [3, '3-4万'],
  [4, '4-5万'],
  [5, '5万以上'],
);

/** 万元 */
export const SaleTotalPriceInterval = intervals(
  [0, '50万以下'],
  [50, '50-100万'],
  [100, '100-150万'],
  [150, '150-200万'],
  [200, '200-300万'],
  [300, '300-500万'],
  [500, '500-800万'],
  [800, '800万以上'],
);

/** A customer's budget in 万元 */
export const customersPriceInterval = intervals(
  [0, '1万以下'],
  [1, '1-3万'],
  [3, '3-5万'],
  [5, '5-10万'],
  [10, '10-20万'],
  [20, '20-50万'],
  [50, '50-100万'],
  [100, '100万以上'],
);

/** ㎡ */
export const RentAreaInterval = intervals(
  [0, '20㎡以下'],
  [20, '20-50㎡'],
  [50, '50-100㎡'],
  [100, '100-200㎡'],
  [200, '200-500㎡'],
  [500, '500-1000㎡'],
  [1000, '1000㎡以上'],
);

/** ㎡ that a customer is looking for. */
export const DemandAreaInterval = intervals(
  [0, '50㎡以下'],
  [50, '50~100㎡'],
  [100, '100~200㎡'],
  [200, '200~300㎡'],
  [300, '300~500㎡'],
  [500, '500~1000㎡'],
  [1000, '1000㎡以上'],
);

/** 元/㎡·月 that a customer can spend. */
export const DemandUnitPriceInterval = intervals(
  [0, '50元/㎡/月以下'],
  [50, '50-80元/㎡/月'],
  [80, '80-100元/㎡/月'],
  [100, '100-150元/㎡/月'],
  [150, '150-200元/㎡/月'],
  [200, '200元/㎡/月以上'],
);
