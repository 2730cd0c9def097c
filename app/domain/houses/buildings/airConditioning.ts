/**
 * Turns a building's air conditioning charge into one line of text, worded for either the
 * building's equipment or the house's costs. Charges that are included or go by the hour are
 * settled first; the rest are looked up by code for a label and unit, and the layout of the place
 * joins these to the rate.
 */
export type AirconditionerFee = {
  airconditionerFeeTypeDtoEnum: keyof typeof meters | 'TIME_INTERVAL' | 'CONTAINED' | (string & {});
  airconditionerFeeRates: number | string;
  bizAirconditionerFeeRemark: string;
};

const meters = {
  ELECTRICITY: ['计电费', '元/度'],
  FLOW_WIND: ['计流量（按风量）', '元/立方'],
  FLOW_WATER: ['计流量（按冷水）', '元/冷吨'],
} as const;

const layouts = {
  /** In the list of a building's equipment. */
  building: {
    contained: '已含空调费',
    rate: (label: string, rate: string) => `${label}(${rate})`,
    time: (remark: string) => `计时段,${remark}`,
  },
  /** In the list of a house's costs. */
  house: {
    contained: '物业费已含',
    rate: (label: string, rate: string) => `${label}:${rate}`,
    time: (remark: string) => `计时段:${remark}`,
  },
};

/** Empty if it isn't known. A rate of 0 also means that it isn't. */
export function airConditioningFee(
  fee: { [Field in keyof AirconditionerFee]?: AirconditionerFee[Field] | null },
  place: keyof typeof layouts,
) {
  const { airconditionerFeeTypeDtoEnum: type, airconditionerFeeRates, bizAirconditionerFeeRemark } = fee;
  const layout = layouts[place];
  if (type === 'CONTAINED') return layout.contained;
  if (type === 'TIME_INTERVAL')
    return bizAirconditionerFeeRemark ? layout.time(bizAirconditionerFeeRemark) : '计时段';
  // Object.hasOwn keeps out unknown codes and inherited names such as "toString", which would
  // break the destructuring below.
  if (!type || !Object.hasOwn(meters, type)) return '';

  const [name, unit] = meters[type as keyof typeof meters];
  const label = place === 'house' ? name.replace('（', '(').replace('）', ')') : name;
  // Number() catches the text "0", which is truthy. A range such as "0.8-1.2" becomes NaN, which
  // differs from 0, so it is still written.
  return airconditionerFeeRates && Number(airconditionerFeeRates) !== 0
    ? layout.rate(label, airconditionerFeeRates + unit)
    : label;
}
