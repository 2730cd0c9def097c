/** What the office counts of a broker's work: for each what was added, what was accepted, and the total. */
export const measures = [
  { label: '房源', field: 'room' },
  { label: '实勘', field: 'appoint' },
  { label: '钥匙', field: 'key' },
  { label: '委托', field: 'entrust' },
  { label: '跟进', field: 'followinfo' },
  { label: '笔记', field: 'note' },
  { label: '展位', field: 'booth', explanation: '展位 = 房源展位 + 笔记展位 + 大厦展位 + 网点展位' },
  { label: '进线', field: 'incoming' },
  { label: '线索', field: 'clue', explanation: '线索 = 展位线索 + 预约看房线索' },
  { label: '转私', field: 'transfer' },
  { label: '客户', field: 'customer' },
  { label: '带看', field: 'watch' },
  {
    label: '成交',
    field: 'turnover',
    explanation: '成交数据统计时间开始于2022年5月18日,未统计更早时间的数据',
  },
  { label: '投诉', field: 'complaint' },
  { label: '被投诉', field: 'complained' },
] as const satisfies { label: string; field: string; explanation?: string }[];

/**
 * Each suffix is joined to a measure's `field` to give a key of the report: 'room' and 'Added'
 * make 'roomAdded'. A label can be reworded freely, but a suffix is part of the data's keys.
 */
export const figures = [
  { label: '新增', suffix: 'Added' },
  { label: '通过', suffix: 'Pass' },
  { label: '总量', suffix: 'Total' },
] as const;

/**
 * Stays a union of the exact names only because the list is `as const`; otherwise it would widen
 * to `string`.
 */
export type Measure = (typeof measures)[number]['field'];
/**
 * 15 measures with 3 suffixes each make 45 keys, from 'roomAdded' to 'complainedTotal'.
 */
type Figure = `${Measure}${(typeof figures)[number]['suffix']}`;

/**
 * A figure may be missing or null, and neither is the same as a counted 0.
 */
export type QuantifyReportRecord = Partial<Record<Figure, number | null>>;

/** Figures of the current month on the home page. */
export const monthFigures = [
  { field: 'newlyRoomQuantity', label: '新增房源(套）' },
  { field: 'newlyAppointQuantity', label: '新增实勘(套）' },
  { field: 'boothQuantity', label: '当前展位(个）' },
  { field: 'customerQuantity', label: '新增客户(个）' },
  { field: 'turnoverQuantity', label: '成交量(单）' },
  { field: 'achievementQuantity', label: '本月业绩(元）' },
] as const;

/**
 * Values can be text as well as numbers, so convert them before calculating.
 */
export type HomeQuantification = Partial<
  Record<(typeof monthFigures)[number]['field'], number | string | null>
>;
