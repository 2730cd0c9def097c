/*
 * Writes the facts of a shared product as short texts, with matching labels and units. A format
 * usually offers one text per kind of product, from which `pick` takes the fitting one; titles and
 * prices test the type themselves. Ranges are read from pairs of fields named by a common suffix.
 * All functions depend on their arguments alone.
 */
import { bfcPrice, rangeText, wholePart, withUnit } from '../../../core/tool/numbers';
import { joined } from '../../../core/tool/texts';
import type { SharedProduct } from '../../../domain/sharing';

/**
 * Each end is joined with the suffix to name a field, as 'saleMin' and 'UnitRent' make
 * `saleMinUnitRent`. All fields are optional, so half a range is accepted.
 */
type Figures<Ends extends string, Suffix extends string> = {
  [Field in `${Ends}${Suffix}`]?: number | string | null;
};

/** "80-300" of `minCoveredArea` and `maxCoveredArea`. Nothing counts as 0. */
export const showMinMax = <Suffix extends string>(record: Figures<'min' | 'max', Suffix>, suffix: Suffix) =>
  rangeText(record[`min${suffix}`], record[`max${suffix}`], Math.floor) || '0';

/**
 * Accepts a record that isn't there, which reads as "0". Ends are rounded, not cut: 13 for 12.5.
 */
export const showMinMaxInt = <Suffix extends string>(
  record: Figures<'begin' | 'end', Suffix> | null | undefined,
  suffix: Suffix,
) => rangeText(record?.[`begin${suffix}`], record?.[`end${suffix}`], Math.round) || '0';

/**
 * `Math.trunc` works on the full amount, before `bfcPrice` is told whether to count in ten
 * thousands. Cutting afterwards would lose the decimals of the converted amount.
 */
export const showSaleMinMax = <Suffix extends string>(
  record: Figures<'saleMin' | 'saleMax', Suffix>,
  suffix: Suffix,
  inTenThousands = false,
) =>
  rangeText(record[`saleMin${suffix}`], record[`saleMax${suffix}`], (value) =>
    bfcPrice(Math.trunc(value), inTenThousands),
  ) || '0';

/** Spaces made to order may differ by how they are sold. */
type Texts = Partial<Record<NonNullable<SharedProduct['type']> | 'AREA' | 'STATION', string>>;

/**
 * Looks for the way of customizing first, then for the type. For AREA, a list with only
 * CUSTOMIZABLE gives that text; a list with only STATION gives "".
 */
const pick = ({ type, customWay }: SharedProduct, texts: Texts) =>
  (type === 'CUSTOMIZABLE' && customWay && texts[customWay]) || (type && texts[type]) || '';

/**
 * 20 and 80 become "20-80"; the callers add the unit.
 */
const interval = ({ customIntervalMin, customIntervalMax }: SharedProduct) =>
  joined([wholePart(customIntervalMin), wholePart(customIntervalMax)], '-');

/**
 * Only private offices are named after the brand. Other products, and those without a type, take
 * `websiteName`.
 */
export const showTitle = (product: SharedProduct) =>
  joined([product.name, product.type === 'PRIVATE_OFFICE' ? product.brandName : product.websiteName], ' ');

/** 元 a month. Spaces made to order are priced when somebody asks. */
export const showPrice = (product: SharedProduct) =>
  product.type === 'CUSTOMIZABLE' ? '价格面议' : bfcPrice(product.minPrice);
export const showPriceUnit = ({ type }: SharedProduct) => (type === 'CUSTOMIZABLE' ? '' : '元/月起');

export const showOfficeLabel = (product: SharedProduct) =>
  pick(product, { PRIVATE_OFFICE: '容纳人数', OPEN_STATION: '起租人数', CUSTOMIZABLE: '可定制区间' });
/**
 * The unit is simply appended for private offices, because `showMinMax` gives at least "0".
 */
export const showOffice = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: showMinMax(product, 'StorageStation') + '个',
    OPEN_STATION: withUnit(wholePart(product.rentLeast), '个'),
    AREA: withUnit(interval(product), '㎡'),
    STATION: withUnit(interval(product), '个工位'),
  });

export const showTypeText2 = (product: SharedProduct) =>
  pick(product, { PRIVATE_OFFICE: '剩余数量', OPEN_STATION: '剩余数量', CUSTOMIZABLE: '定制条件' });
/**
 * CUSTOMIZABLE serves both spaces sold by area and those without `customWay`; STATION overrides it
 * for seats.
 */
export const showCount = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: withUnit(wholePart(product.productAmount), '间'),
    OPEN_STATION: withUnit(wholePart(product.productAmount), '个'),
    CUSTOMIZABLE: withUnit(wholePart(product.customIntervalMin), '㎡起'),
    STATION: withUnit(wholePart(product.customIntervalMin), '个工位起'),
  });

export const showBrandLabel = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: '剩余数量',
    OPEN_STATION: '剩余工位',
    AREA: '定制面积',
    STATION: '定制工位',
  });
/**
 * There is no CUSTOMIZABLE text, so a made-to-order space without `customWay` gets "", as it does
 * from `showBrandLabel`.
 */
export const showBrandName = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: withUnit(wholePart(product.productAmount), '间'),
    OPEN_STATION: withUnit(wholePart(product.productAmount), '个'),
    AREA: withUnit(interval(product), '㎡'),
    STATION: withUnit(interval(product), '个'),
  });
