/*
 * Turns a product record into the texts of its page: a summary for the bar, three figures for the
 * title and the rows of two fact tables. The kind of product steers most of it, as it decides on
 * prices, units and which facts apply. Drawing is left to the callers, apart from two presses that
 * show a message or copy the code.
 */
import { expander } from '../../business/houses/detail/info/facts';
import { patternText } from '../../business/shared-facts/shareOfficeFormat';
import { copyText } from '../../core/native/copyText';
import { formatDate } from '../../core/time/dates';
import { globalToast } from '../../core/toast';
import { isSome, rangeText } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import type { Fact } from '../../widgets/details/FactTable';

/** Customised spaces have no fixed price. */
export function priceText({ type, ...product }: ShareRoomRecord, kind: 'Price' | 'UnitPrice') {
  // Comes before the range, so that bounds which the record may still hold are not shown.
  if (type === 'CUSTOMIZABLE') return '价格面议';
  // Equal bounds give one number: 950 and 950 become "950", while 9500 and 10000 become
  // "9500-10000".
  return rangeText(product[`min${kind}`], product[`max${kind}`]) || '--';
}

/** Shown under the name in the bar. */
export const summaryOf = (product: ShareRoomRecord) =>
  priceText(product, 'Price') + (product.type === 'CUSTOMIZABLE' ? '' : '元/月');

const unitOf = ({ type, customWay }: ShareRoomRecord) => {
  // Customised spaces are counted in seats or, for any other way, in square metres: 420 by area
  // reads "剩420平米".
  if (type === 'CUSTOMIZABLE') return customWay === 'STATION' ? '个' : '平米';
  // A missing or unknown kind finds no entry and gets no unit.
  return { PRIVATE_OFFICE: '间', OPEN_STATION: '个' }[type!] ?? '';
};

/** How many are left, such as "剩3间". */
function remainsText(product: ShareRoomRecord) {
  const { productAmount, type } = product;
  // Only a missing amount is left out. Zero goes on and reads "剩0间" for an office.
  if (productAmount == null) return '';
  return type ? `剩${productAmount}${unitOf(product)}` : String(productAmount);
}

/**
 * Total price, price per seat and how many are left. The platform's own price comes first, with the outlet's
 * struck out beside it.
 */
export function figuresOf(product: ShareRoomRecord) {
  const { vmrUnitPrice, type, typeDesc } = product;
  const hasOwnPrice = isSome(vmrUnitPrice);
  const total = priceText(product, 'Price');
  // The outlet's price is struck out only if there is a real one to replace. With 8550 against
  // 9500-10000, the caption becomes the struck "9500-10000元/月"; a customised space at 30000 keeps
  // the plain caption, as "价格面议" is no price to compare.
  const isReplaced = hasOwnPrice && type !== 'CUSTOMIZABLE' && total !== '--';
  return [
    {
      value: hasOwnPrice ? String(vmrUnitPrice) : total,
      unit: hasOwnPrice ? '元/月' : '',
      caption: isReplaced ? `${total}元/月` : '总价·元/月',
      isStruck: isReplaced,
      isPlatformPrice: hasOwnPrice,
    },
    {
      value: priceText(product, 'UnitPrice'),
      caption: type === 'CUSTOMIZABLE' ? '单价' : '单价·元/工位/月',
    },
    { value: remainsText(product), caption: typeDesc ?? '' },
  ];
}

/** Only "Y" means yes. A missing flag stays missing. */
const answer = (flag: string | null | undefined) => (flag == null ? undefined : flag === 'Y');

/**
 * Picks the one fact beside the location that describes the kind. Open seats share the last case
 * with products of no known kind.
 */
function layoutFact(product: ShareRoomRecord): Fact {
  const { type, patternOpen, patternOffice, customWay, rentLeast } = product;
  if (type === 'PRIVATE_OFFICE') {
    return {
      label: '格局:',
      text: patternText(patternOpen, patternOffice),
      icon: 'zhengyan',
      // Spells the layout out in words, with a missing number as 0: 8 and nothing give
      // "8个工位+0个办公室".
      press: () => globalToast.show(`${patternOpen ?? 0}个工位+${patternOffice ?? 0}个办公室`),
    };
  }
  if (type === 'CUSTOMIZABLE') {
    // The interval gets its unit only if both it and the way of customising are known; otherwise
    // the text stays empty instead of showing a bare unit.
    const interval = rangeText(product.customIntervalMin, product.customIntervalMax);
    return {
      label: '定制区间:',
      text: customWay && interval && interval + (customWay === 'AREA' ? '平米' : '工位'),
    };
  }
  return { label: '起租数量:', text: rentLeast, unit: '个' };
}

/**
 * A product without a key type yields no text, even if there is a remark.
 */
const keyText = ({ keyType, keyTypeRemark }: ShareRoomRecord) =>
  keyType && (keyType === 'KEY' ? '有钥匙' : '有密码') + (keyTypeRemark ? `(${keyTypeRemark})` : '');

/**
 * Each inner list is one row of the table. Facts that don't apply to the kind stay in place with
 * shown set to false, so the rows are the same for all kinds.
 */
export function basicFacts(product: ShareRoomRecord): Fact[][] {
  const { type, productNo, customWay } = product;
  const isOffice = type === 'PRIVATE_OFFICE';
  const isCustom = type === 'CUSTOMIZABLE';
  return [
    [{ label: '位置:', text: joined([product.regionName, product.businessName], ' ') }, layoutFact(product)],
    [
      { label: '标准工位:', text: product.stationAmount, shown: isOffice },
      { label: '最大容纳工位:', text: product.maxStorageStation, shown: isOffice },
    ],
    [
      { label: '结构:', text: product.structureDesc, shown: isOffice },
      { label: '定制方式:', text: customWay === 'AREA' ? '定制面积' : '定制工位', shown: isCustom },
      { label: '上下水:', text: product.water, shown: isOffice || isCustom },
    ],
    [
      { label: '装修:', text: product.decorationDesc },
      { label: '支持租赁备案:', text: answer(product.record) },
    ],
    [
      { label: '可增加工位:', text: answer(product.incStation), shown: isOffice },
      { label: '加工位需付费:', text: answer(product.incStationNeedPay), shown: isOffice },
    ],
    [{ label: '钥匙:', text: keyText(product) }],
    [{ label: '房源编码:', text: productNo, action: '复制', press: () => void copyText(productNo) }],
  ];
}

/** The terms, and the broker who has entered the product. */
export function detailedFacts(product: ShareRoomRecord): Fact[][] {
  // The deposit is told only along with the way of payment, never alone.
  const { paymentWayDesc, paymentMoneyDesc, expandTime } = product;
  // An increase that is missing reads "0%". The text for the broker comes from expander, which
  // fills in the rest of that fact.
  return [
    [
      { label: '租赁税:', text: product.leaseTaxDesc },
      { label: '付押方式:', text: paymentWayDesc && joined([paymentWayDesc, paymentMoneyDesc], '') },
    ],
    [
      { label: '最短租期:', text: product.minLeasePeriod, unit: '月' },
      { label: '免租期:', text: product.freeDays, unit: '天' },
    ],
    [
      { label: '递增点:', text: product.increasePoint, unit: '%', empty: '0%' },
      { label: '拓房人:', ...expander(product) },
    ],
    [{ label: '递增点备注:', text: product.increasePointRemark }],
    [{ label: '拓房时间:', text: expandTime && formatDate(expandTime, 'yyyy-MM-dd hh:mm') }],
  ];
}
