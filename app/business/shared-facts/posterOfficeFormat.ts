/*
 * Offers the functions of `shareOfficeFormat` under the same names, with some replaced. The
 * replacements stand after the spread, which lets them win, and they call the module itself where
 * they need the general version.
 */
import { bfcPrice, rangeText, withUnit } from '../../core/tool/numbers';
import type { SharedProduct } from '../../domain/sharing';
import * as shareOfficeFormat from './shareOfficeFormat';

const { pick, showPriceUnit, showTypeText2 } = shareOfficeFormat;

/**
 * Gives "0" if neither limit yields a text. Functions inside `shareOfficeFormat` don't use this
 * version.
 */
const showMinMax: typeof shareOfficeFormat.showMinMax = (record, suffix) =>
  rangeText(record[`min${suffix}`], record[`max${suffix}`]) || '0';

/** For cards that say how much has to be taken at least, not how much is free. */
export const posterOfficeFormat = {
  ...shareOfficeFormat,
  showMinMax,
  showTitle: (product: SharedProduct) =>
    product.type === 'PRIVATE_OFFICE' ? (product.name ?? '') : shareOfficeFormat.showTitle(product),
  showPrice: (product: SharedProduct) =>
    withUnit(shareOfficeFormat.showPrice(product), showPriceUnit(product)),
  // A private office shows its range of seats, from `minStorageStation` to `maxStorageStation`.
  showOffice: (product: SharedProduct) =>
    product.type === 'PRIVATE_OFFICE'
      ? showMinMax(product, 'StorageStation') + '个'
      : shareOfficeFormat.showOffice(product),
  showBrandLabel: (product: SharedProduct) =>
    pick(product, { PRIVATE_OFFICE: '品牌', OPEN_STATION: '起租人数', CUSTOMIZABLE: showTypeText2(product) }),
  // Must match the label above: the brand, the least number of people, or the smallest order, as
  // in "20个工位起" for 20 seats.
  showBrandName: (product: SharedProduct) =>
    pick(product, {
      PRIVATE_OFFICE: product.brandName ?? '',
      OPEN_STATION: withUnit(bfcPrice(product.rentLeast), '个'),
      AREA: withUnit(bfcPrice(product.customIntervalMin), '㎡起'),
      STATION: withUnit(bfcPrice(product.customIntervalMin), '个工位起'),
    }),
};
