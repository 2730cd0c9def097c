/*
 * Turns a shared record and its broker into the content that the poster designs draw. A table
 * picks the function for the type of page, and its facts are laid over common defaults. Title and
 * pictures come from the shared profile, and the longer list of details from detailsOf. Numbers in
 * the headline facts are mostly cut to whole ones, because they are set large in narrow columns.
 */
import { bfcPrice, isSome, wholePart } from '../../core/tool/numbers';
import { formatOnlineNumber, joined, str10 } from '../../core/tool/texts';
import type { SharedGarden } from '../../domain/houses/buildings/gardenRecords';
import type {
  SharedHouse,
  SharedOutlet,
  SharedProduct,
  SharedRecords,
  SharePageType,
  Sharing,
} from '../../domain/sharing';
import { profileOf, wordFor } from '../shared-facts/profile';
import * as shareOfficeFormat from '../shared-facts/shareOfficeFormat';
import { detailsOf, type OfficeFormat } from './detailsOf';
import { counted, figure, type PosterContent } from './PosterContent';

const { showMinMax, showMinMaxInt, showPrice, showSaleMinMax } = shareOfficeFormat;

/**
 * Price, area and position must be given for each type of page. Anything else here is optional and
 * replaces a default in contentOf.
 */
type Facts = Pick<PosterContent, 'price' | 'area' | 'position'> & Partial<PosterContent>;

export const wholePositionOf = (name?: string | null) => figure('位置', name || '--');
/**
 * Shortens the name before the fallback is applied, so an unknown area still shows '--'.
 */
const positionOf = (name?: string | null) => wholePositionOf(str10(name));

/** The texts whose condition is true. */
const whereTrue = (facts: [text: string, holds: unknown][]) =>
  facts.filter(([, holds]) => holds).map(([text]) => text);

const MOST_FEATURES = 4;

function featuresOf(house: SharedHouse) {
  const { directRent, record, roomShopModel: shop } = house;
  if (house.actualUseEnum !== 'SHOP') {
    return whereTrue([
      ['业主直租', directRent],
      ['电梯口', house.elevator],
      ['上下水', house.water],
      ['租赁备案', record],
    ]);
  }
  const own = whereTrue([
    ['优选好房', house.goodRoom],
    ['业主直租', directRent],
    ['地铁口', house.metro],
    ['可备案', record],
    ['转角铺', shop?.transferShop],
  ]);
  // The house's own features come first, so the shop's descriptions are the ones to be cut. With
  // four of its own, none of them is shown.
  return [...own, ...(shop?.shopFeaturesTypeEnumDesc ?? [])].slice(0, MOST_FEATURES);
}

/**
 * Called once for rent and once for sale. A sale shows the total price in 万元, a rental the price
 * per square metre and month.
 */
const houseFacts =
  (isSale: boolean) =>
  (house: SharedHouse): Facts => ({
    price: isSale
      ? figure('售价', wholePart(house.roomRentInfoModel?.price), '万元')
      : figure('单价', wholePart(house.roomRentInfoModel?.unitPrice), '元/㎡/月'),
    area: figure('面积', wholePart(house.coveredArea), '㎡'),
    position: positionOf(house.businessAreaName),
    shopKind: house.roomShopModel?.shopDetailTypeEnumDesc ?? '',
    features: featuresOf(house),
  });

/** The ranges of a building need much room, so their units are in the labels. */
function gardenFacts(garden: SharedGarden): Facts {
  const isSale = garden.leaseType === 'SALE';
  const unit = isSale ? '元/平米起' : garden.roomRentTypeEnum === 'NORMAL' ? '元/平米/月' : '元/位/月';
  // `||` instead of `??` makes a lowest price of 0 fall through to the highest: 0 and 52000.5 give
  // 52000. Number() also turns a text such as '0' into a 0 that falls through.
  const price = isSale
    ? wholePart(Number(garden.saleMinUnitRent) || garden.saleMaxUnitRent)
    : showMinMaxInt(garden.gardenExtranentStatisticalInfoVO, 'UnitPrice');
  const area = isSale ? showSaleMinMax(garden, 'CoveredArea') : showMinMax(garden, 'CoveredArea');
  return {
    price: figure(`单价(${unit})`, price),
    area: figure('面积(㎡)', area),
    position: positionOf(garden.businessAreaName),
    houseImg: garden.imgUrl,
  };
}

/**
 * `position` is shortened, while `place` keeps the whole name for the design that has room for it.
 * A price of null or undefined becomes '价格面议' without a unit.
 */
const outletFacts = (outlet: SharedOutlet): Facts => ({
  price: isSome(outlet.minUnitPrice)
    ? figure('单价', wholePart(outlet.minUnitPrice), '元/工位/月起')
    : figure('单价', '价格面议'),
  area: counted('在租户型', `${outlet.rentTypeAmount ?? 0}套`),
  position: positionOf(outlet.businessAreaName),
  place: wholePositionOf(outlet.businessAreaName),
});

/**
 * A known vmrUnitPrice wins over the price by product type. Without it, a customizable product
 * gets no unit, because showPrice then gives the words '价格面议' and not a number. The title from the
 * profile is replaced by the format's own, or by the product's name if that is empty.
 */
const productFacts = (product: SharedProduct, format: OfficeFormat): Facts => ({
  houseTitle: format.showTitle(product) || (product.name ?? ''),
  price: figure(
    '价格',
    isSome(product.vmrUnitPrice) ? bfcPrice(product.vmrUnitPrice) : showPrice(product),
    product.type === 'CUSTOMIZABLE' && !isSome(product.vmrUnitPrice) ? '' : '元/月',
  ),
  area: counted(format.showBrandLabel(product), format.showBrandName(product)),
  position: positionOf(product.businessName),
  place: positionOf(joined([product.regionName, product.businessName], ' ')),
  features: whereTrue([
    ['业主直租', product.directRent],
    ['电梯口', product.elevator],
    ['上下水', product.water],
    ['租赁备案', product.record === 'Y'],
    ['转角铺', product.roomShopModel?.transferShop],
  ]),
});

/**
 * The mapped type ties each page type to a function for its own record. A new SharePageType
 * doesn't compile until it has an entry here.
 */
const factsOf: { [Type in SharePageType]: (record: SharedRecords[Type], format: OfficeFormat) => Facts } = {
  ROOM: houseFacts(false),
  SALEROOM: houseFacts(true),
  GARDEN: gardenFacts,
  WEBSITE: outletFacts,
  SHAREROOM: productFacts,
};

/** The content of a poster: facts of what is shared, and of the broker who shares it. */
export function contentOf<Type extends SharePageType>(
  sharing: Sharing<Type>,
  code?: string,
  format: OfficeFormat = shareOfficeFormat,
): PosterContent {
  const { sharePageType, shareData, wechatCard } = sharing;
  const { title, pictures } = profileOf(sharing);
  const onlineNumber = formatOnlineNumber(wechatCard.onlineNumber);
  // The order matters: the fields before the spread are defaults that the facts may replace, while
  // those after it are the same for all types and win over the facts. An empty `code` puts the
  // hotline into the caption, but an undefined one keeps the usual text.
  return {
    houseTitle: title,
    houseImg: pictures[0]?.imgUrl ?? '',
    shopKind: '',
    features: [],
    hasTags: 'actualUseEnum' in shareData && ['BUILDING', 'SHOP'].includes(String(shareData.actualUseEnum)),
    ...factsOf[sharePageType](shareData, format),
    details: detailsOf(sharing, format),
    userName: joined([wechatCard.personAlias || wechatCard.personName], ''),
    userImg: wechatCard.squarePhotoUrl || wechatCard.photoUrl || '',
    onlineNumber,
    subject: sharePageType === 'GARDEN' || sharePageType === 'WEBSITE' ? '大厦' : '房源',
    posterDesc: code === '' ? onlineNumber : `长按识别 可查看更多${wordFor(shareData)}信息`,
    ewmImg: code,
  };
}
