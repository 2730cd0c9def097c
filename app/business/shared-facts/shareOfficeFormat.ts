/*
 * Turns the figures of a shared product into short texts and the labels beside them. Most product
 * formats prepare a text for each kind and let `pick` choose by type and, for made-to-order
 * spaces, by `customWay`. The range formats instead read two fields that share a suffix, and fall
 * back to "0". Nothing is kept between calls, so the order of calls doesn't matter.
 */
import { bfcPrice, rangeText, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { ShareRoomType } from '../../domain/houses/houseRecords';
import type { SharedProduct } from '../../domain/sharing';

/**
 * The field names are put together by the compiler: 'min' | 'max' with 'Area' allows `minArea` and
 * `maxArea`. A misspelt suffix therefore fails to compile when the record has no such fields.
 */
type Figures<Ends extends string, Suffix extends string> = {
  [Field in `${Ends}${Suffix}`]?: number | string | null;
};

/** As in "80-300", from `minCoveredArea` and `maxCoveredArea`. "0" if both are missing. */
export const showMinMax = <Suffix extends string>(record: Figures<'min' | 'max', Suffix>, suffix: Suffix) =>
  rangeText(record[`min${suffix}`], record[`max${suffix}`], Math.floor) || '0';

/**
 * Rounds each end to the nearest whole number, so 12.5 and 30.4 give "13-30". A record that is
 * null gives "0".
 */
export const showMinMaxInt = <Suffix extends string>(
  record: Figures<'begin' | 'end', Suffix> | null | undefined,
  suffix: Suffix,
) => rangeText(record?.[`begin${suffix}`], record?.[`end${suffix}`], Math.round) || '0';

/**
 * Fractions are cut before the amount is converted, so 35000 can still become "3.5" in ten
 * thousands, while 52000.5 becomes "52000" otherwise.
 */
export const showSaleMinMax = <Suffix extends string>(
  record: Figures<'saleMin' | 'saleMax', Suffix>,
  suffix: Suffix,
  inTenThousands = false,
) =>
  rangeText(record[`saleMin${suffix}`], record[`saleMax${suffix}`], (value) =>
    bfcPrice(Math.trunc(value), inTenThousands),
  ) || '0';

/** Texts by the kind of product. Made-to-order spaces can have one for ㎡ and one for seats. */
type Texts = Partial<Record<ShareRoomType | 'AREA' | 'STATION', string>>;

/**
 * The text for `customWay` wins over the one for the type. An empty text counts as missing, so an
 * empty AREA text falls through to CUSTOMIZABLE if there is one, and otherwise to "".
 */
export const pick = ({ type, customWay }: SharedProduct, texts: Texts) =>
  (type === 'CUSTOMIZABLE' && customWay && texts[customWay]) || (type && texts[type]) || '';

const interval = ({ customIntervalMin, customIntervalMax }: SharedProduct) =>
  joined([bfcPrice(customIntervalMin), bfcPrice(customIntervalMax)], '-');

/** As in "20+3": open seats and closed rooms, or the other way round. */
export const patternText = (one?: number | null, other?: number | null) =>
  one == null && other == null ? '' : `${one ?? ''}+${other ?? ''}`;

/**
 * Without a type the title is empty, even if the name is known.
 */
export const showTitle = (product: SharedProduct) =>
  product.type
    ? joined([product.name, product.type === 'PRIVATE_OFFICE' ? product.brandName : product.websiteName], ' ')
    : '';

/** 元 a month. Made-to-order spaces have no price yet. */
export const showPrice = (product: SharedProduct) =>
  product.type === 'CUSTOMIZABLE' ? '价格面议' : bfcPrice(product.minPrice);
/**
 * Has to stay in step with `showPrice`: where that returns words instead of a number, a unit would
 * make no sense.
 */
export const showPriceUnit = ({ type }: SharedProduct) => (type === 'CUSTOMIZABLE' ? '' : '元/月起');

export const showTypeText = (product: SharedProduct) =>
  pick(product, { PRIVATE_OFFICE: '格局(工位+办公室）', OPEN_STATION: '起租数量', CUSTOMIZABLE: '定制区间' });
/**
 * All four texts are built before one is picked, so each must cope with fields that belong to
 * other kinds. Hence the check of `rentLeast`, which would otherwise be written out as "null" or
 * "undefined".
 */
export const showType = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: patternText(product.patternOpen, product.patternOffice),
    OPEN_STATION: product.rentLeast == null ? '' : `起租${product.rentLeast}个`,
    AREA: withUnit(interval(product), '平米'),
    STATION: withUnit(interval(product), '工位'),
  });

export const showOfficeLabel = (product: SharedProduct) =>
  pick(product, { PRIVATE_OFFICE: '容纳人数', OPEN_STATION: '起租人数', CUSTOMIZABLE: '可定制区间' });
/**
 * `showMinMax` is never empty, so a private office without figures reads "0个".
 */
export const showOffice = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: showMinMax(product, 'StorageStation') + '个',
    OPEN_STATION: withUnit(bfcPrice(product.rentLeast), '个'),
    AREA: withUnit(interval(product), '㎡'),
    STATION: withUnit(interval(product), '个工位'),
  });

export const showTypeText2 = (product: SharedProduct) =>
  pick(product, { PRIVATE_OFFICE: '剩余数量', OPEN_STATION: '剩余数量', CUSTOMIZABLE: '定制条件' });
/** Empty if it isn't known how many are left. */
export function showCount(product: SharedProduct) {
  // An amount of 0 becomes the text "0", which is truthy and so passes the check below. Only an
  // unknown amount is empty.
  const amount = bfcPrice(product.productAmount);
  if (!amount || !product.type) return amount;
  // Spaces sold by area have no text of their own here and share the CUSTOMIZABLE one with those
  // that have no `customWay`.
  return pick(product, {
    PRIVATE_OFFICE: amount + '间',
    OPEN_STATION: amount + '个',
    CUSTOMIZABLE: withUnit(bfcPrice(product.customIntervalMin), '㎡起'),
    STATION: withUnit(bfcPrice(product.customIntervalMin), '个工位起'),
  });
}

export const showBrandLabel = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: '剩余数量',
    OPEN_STATION: '剩余工位',
    AREA: '定制面积',
    STATION: '定制工位',
  });
export const showBrandName = (product: SharedProduct) =>
  pick(product, {
    PRIVATE_OFFICE: withUnit(bfcPrice(product.productAmount), '间'),
    OPEN_STATION: withUnit(bfcPrice(product.productAmount), '个'),
    AREA: withUnit(interval(product), '㎡'),
    STATION: withUnit(interval(product), '个'),
  });
/**
 * Private offices are left out on purpose of the texts, so they get "".
 */
export const showBrandNameUnit = (product: SharedProduct) =>
  pick(product, { OPEN_STATION: '个', AREA: '㎡起', STATION: '个工位起' });
