/*
 * Turns a shared record into labelled facts for customers. `factsOf` looks up the reader for the
 * type of the record, which lists candidate lines in display order, and `knownFacts` drops those
 * without a value. Houses have separate readers for copied texts and cards; the other types use
 * one reader for both.
 */
import { isSome } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { SharedGarden } from '../../domain/houses/buildings/gardenRecords';
import type { Shared, SharedOutlet, SharedProduct, SharedRecords, SharePageType } from '../../domain/sharing';
import { type Fact, knownFacts, placeOf } from './Fact';
import { copiedHouse, houseCard } from './houseLines';
import {
  showCount,
  showMinMax,
  showMinMaxInt,
  showOffice,
  showOfficeLabel,
  showPrice,
  showSaleMinMax,
  showTypeText2,
} from './shareOfficeFormat';

/** 0 means that the number isn't known. */
const known = (text: string) => parseFloat(text) !== 0 && text;

/**
 * For a sale the areas, price and count come from the `sale` fields of the building itself. For
 * rent the price comes from the statistics alone, so without them that line is missing.
 */
function gardenFacts(garden: SharedGarden) {
  const isSale = garden.leaseType === 'SALE';
  const statistics = garden.gardenExtranentStatisticalInfoVO;
  // Without a page on the public site there are no statistics, but there may be houses.
  const amount = isSale ? garden.saleRoomAmount : (statistics?.rentCount ?? garden.roomAmount);
  // One known fee stands alone, as in "18", and two are joined by a hyphen. With neither the text
  // is empty, and the line is dropped.
  const fees = [statistics?.minPropertyFee, statistics?.maxPropertyFee].filter(isSome).join('-');
  return knownFacts([
    ['', garden.gardenName],
    ['位置', placeOf(garden)],
    ['在售面积', isSale && known(showSaleMinMax(garden, 'CoveredArea') + '㎡')],
    ['在租面积', !isSale && known(showMinMax(garden, 'CoveredArea') + '㎡')],
    [
      '价格',
      isSale
        ? known(showSaleMinMax(garden, 'UnitRent') + '元/㎡')
        : known(showMinMaxInt(statistics, 'UnitPrice') + '元/㎡/月'),
    ],
    ['物业费', fees && `${fees} ${statistics?.propFeeTypeDesc ?? ''}`],
    ['空调费', statistics?.bizAirconditionerFeeRemark],
    [isSale ? '在售房源量' : '在租房源量', amount != null && `${amount}套`],
    ['交通', garden.metroDistance],
  ]);
}

/**
 * Missing counts are written as 0 and stay in the list, because they don't pass through `known`.
 * The use only changes the wording of the free seats.
 */
const outletFacts = (outlet: SharedOutlet, isCopied: boolean) =>
  knownFacts([
    ['', outlet.name],
    ['位置', placeOf(outlet)],
    ['价格', isSome(outlet.minUnitPrice) ? `${outlet.minUnitPrice}元/工位/月起` : '价格面议'],
    ['可租工位', `${outlet.rentAmount ?? 0}${isCopied ? '个在租' : '个'}`],
    ['在租户型', `${outlet.rentTypeAmount ?? 0}套`],
    ['交通', outlet.metroDistance],
  ]);

/**
 * `vmrUnitPrice` goes before the price by type. Two labels depend on the product as well: for a
 * space made to order they name the range and the minimum, for open seats the least number of
 * people and what is left.
 */
const productFacts = (product: SharedProduct) =>
  knownFacts([
    ['', joined([product.name, product.websiteName], ' ')],
    ['位置', joined([product.regionName, product.businessName], '-')],
    ['价格', isSome(product.vmrUnitPrice) ? `${product.vmrUnitPrice}元/月` : showPrice(product)],
    [showOfficeLabel(product), known(showOffice(product))],
    [showTypeText2(product), showCount(product)],
    ['交通', product.metroDistance],
  ]);

/**
 * Ties each reader to the record of its type. Readers that make no difference between the uses may
 * leave out the second parameter.
 */
type FactsReader<Type extends SharePageType> = (record: SharedRecords[Type], isCopied: boolean) => Fact[];

/**
 * A new share type doesn't compile until it has a reader here.
 */
const factsByType: { [Type in SharePageType]: FactsReader<Type> } = {
  // The last argument is `isSale`; it is the only difference between this entry and the next.
  ROOM: (house, isCopied) => (isCopied ? copiedHouse : houseCard)(house, false),
  SALEROOM: (house, isCopied) => (isCopied ? copiedHouse : houseCard)(house, true),
  GARDEN: gardenFacts,
  WEBSITE: outletFacts,
  SHAREROOM: productFacts,
};

/** The facts for customers, one for each line: for a text that the broker copies, or for its card. */
export const factsOf = <Type extends SharePageType>(
  { sharePageType, shareData }: Shared<Type>,
  use: 'copy' | 'card',
) => factsByType[sharePageType](shareData, use === 'copy');
