/*
 * Lists position, price and size of a shared record for places with more room than the headline of
 * a poster. A table picks the function for the type of page, and facts with an empty value are
 * dropped at the end. The functions can therefore pass on unknown values without checking them.
 */
import { bfcPrice, isSome } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { SharedGarden } from '../../domain/houses/buildings/gardenRecords';
import type {
  Shared,
  SharedHouse,
  SharedOutlet,
  SharedProduct,
  SharedRecords,
  SharePageType,
} from '../../domain/sharing';
import * as shareOfficeFormat from '../shared-facts/shareOfficeFormat';
import { counted, figure, type PosterFigure } from './PosterContent';

const { showMinMax, showMinMaxInt, showPrice, showPriceUnit, showSaleMinMax } = shareOfficeFormat;

/** Texts that differ between products of shared offices. */
export type OfficeFormat = Pick<typeof shareOfficeFormat, 'showTitle' | 'showBrandLabel' | 'showBrandName'>;

type Place = { regionName?: string | null };

/**
 * Gives no '--' for an unknown place, unlike the headline position, so that the final filter can
 * remove it.
 */
const placeOf = ({ regionName }: Place, area?: string | null) =>
  figure('位置', joined([regionName, area], ' '));

/**
 * Rent and sale both show the price per square metre and differ in the unit alone. The total sale
 * price appears only in the headline.
 */
const houseDetails = (unit: string) => (house: SharedHouse) => [
  placeOf(house, house.businessAreaName),
  figure('面积', bfcPrice(house.coveredArea), '㎡'),
  figure('单价', bfcPrice(house.roomRentInfoModel?.unitPrice), unit),
];

function gardenDetails(garden: SharedGarden) {
  const isSale = garden.leaseType === 'SALE';
  const rents = showMinMaxInt(garden.gardenExtranentStatisticalInfoVO, 'UnitPrice');
  // A building for sale shows its lowest price with '起', one for rent a range of whole numbers.
  // The areas follow the same choice.
  return [
    placeOf(garden, garden.businessAreaName),
    isSale ? figure('单价', bfcPrice(garden.saleMinUnitRent), '元/㎡起') : figure('单价', rents, '元/㎡/月'),
    figure('面积', isSale ? showSaleMinMax(garden, 'CoveredArea') : showMinMax(garden, 'CoveredArea'), '㎡'),
  ];
}

const outletDetails = (outlet: SharedOutlet) => [
  placeOf(outlet, outlet.businessAreaName),
  isSome(outlet.minUnitPrice)
    ? figure('单价', bfcPrice(outlet.minUnitPrice), '元/工位/月起')
    : figure('单价', '价格面议'),
  counted('在租户型', `${outlet.rentTypeAmount ?? 0}套`),
];

/**
 * showPriceUnit belongs to showPrice, so a known vmrUnitPrice brings its own fixed unit.
 */
const productDetails = (product: SharedProduct, format: OfficeFormat) => [
  placeOf(product, product.businessName),
  isSome(product.vmrUnitPrice)
    ? figure('价格', bfcPrice(product.vmrUnitPrice), '元/月')
    : figure('价格', showPrice(product), showPriceUnit(product)),
  counted(format.showBrandLabel(product), format.showBrandName(product)),
];

const detailsByType: {
  [Type in SharePageType]: (record: SharedRecords[Type], format: OfficeFormat) => PosterFigure[];
} = {
  ROOM: houseDetails('元/㎡/月'),
  SALEROOM: houseDetails('元/㎡'),
  GARDEN: gardenDetails,
  WEBSITE: outletDetails,
  SHAREROOM: productDetails,
};

/** Address, price and size, as exactly as they are known. */
export const detailsOf = <Type extends SharePageType>(
  { sharePageType, shareData }: Shared<Type>,
  format: OfficeFormat,
) => detailsByType[sharePageType](shareData, format).filter(({ value }) => value);
