/*
 * Writes the facts of a house in two versions: a text to copy, which opens with a headline, and a
 * card, which opens with the plain name. Both list lines for rent and sale together and let
 * `knownFacts` remove those whose condition is false.
 */
import { bfcPrice, wholePart, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { SharedHouse } from '../../domain/sharing';
import { type Fact, knownFacts, placeOf } from './Fact';
import { patternText } from './shareOfficeFormat';

/** If there are no rooms of either kind, the customer can choose the layout. */
const layoutOf = ({ officePattern, openPattern }: SharedHouse) =>
  Number(officePattern) || Number(openPattern) ? patternText(officePattern, openPattern) : '可定制';

// Both are checked, because the room number may still be masked.
const isSoldWhole = ({ roomNumber, roomRentWayEnum }: SharedHouse) =>
  roomRentWayEnum === 'BUILDING' || roomNumber === '整栋';

/** As in "云澜国际中心 120平米高层出租". */
function headline(house: SharedHouse, isSale: boolean) {
  const { floorDesc, roomShopModel } = house;
  const gardenName = house.gardenName ?? '';
  const area = withUnit(wholePart(house.coveredArea), '平米');
  // A shop is described by its kind, any other house by its floor. A shop of unknown kind gets
  // nothing here, not its floor.
  const kind = (house.actualUseEnum === 'SHOP' ? roomShopModel?.shopDetailTypeEnumDesc : floorDesc) ?? '';
  // For a whole building the floor moves to the front: "低楼层云澜中心 9000平米 整栋 出售", against "云澜中心
  // 120平米高楼层出租".
  const name = isSoldWhole(house)
    ? `${floorDesc ?? ''}${gardenName} ${area} 整栋 `
    : `${gardenName} ${area}${kind}`;
  return name + (isSale ? '出售' : '出租');
}

/** 0 means that the price isn't known. */
const priceOf = ({ roomRentInfoModel: terms }: SharedHouse) => ({
  total: withUnit(wholePart(Number(terms?.price) || null), '万元'),
  rent: withUnit(wholePart(Number(terms?.unitPrice) || null), '元/㎡/月'),
  unit: Number(terms?.unitPrice) || null,
});

/** The text that a broker copies into a chat. */
export function copiedHouse(house: SharedHouse, isSale: boolean): Fact[] {
  const isShop = house.actualUseEnum === 'SHOP';
  const price = priceOf(house);
  // The empty list lets a shop without details reach the "无" below.
  const features = house.roomShopModel?.shopFeaturesTypeEnumDesc ?? [];
  // A shop gets its features in place of the layout and the metro. Sale prices are cut to whole
  // numbers here: 71234.5 becomes 71234.
  return knownFacts([
    ['', headline(house, isSale)],
    ['位置', placeOf(house)],
    ['价格', !isSale && price.rent],
    ['售价', isSale && price.total],
    ['单价', isSale && withUnit(wholePart(price.unit), '元/㎡')],
    ['格局', !isShop && layoutOf(house)],
    ['配套特色', isShop && (features.map((feature) => feature + '、').join('') || '无')],
    ['交通', !isShop && house.metroDistance],
  ]);
}

/** The text in the preview of the card. */
export function houseCard(house: SharedHouse, isSale: boolean): Fact[] {
  const { actualUseEnum, roomShopModel: shop } = house;
  // These are uses of the house. `BUILDING` in `roomRentWayEnum`, which decides the headline of a
  // copied text, is another field.
  const hasRooms = actualUseEnum === 'BUILDING' || actualUseEnum === 'LIVINGBUILDING';
  const price = priceOf(house);
  // The shop lines depend on the shop details being there, not on the use. Unlike the copied text,
  // the card keeps the fraction of the unit price and shows the metro for shops too.
  return knownFacts([
    ['', house.gardenName],
    ['位置', placeOf(house)],
    ['面积', withUnit(wholePart(house.coveredArea), '㎡')],
    ['价格', !isSale && price.rent],
    ['售价', isSale && price.total],
    ['单价', isSale && withUnit(bfcPrice(price.unit), '元/㎡')],
    ['格局', hasRooms && layoutOf(house)],
    ['商铺类型', shop?.shopTypeEnumDesc],
    ['适合行业', joined(shop?.shopIndustryTypeEnumDesc ?? [], '、')],
    ['配套特色', shop && (joined(shop.shopFeaturesTypeEnumDesc ?? [], '、') || '无')],
    ['交通', house.metroDistance],
  ]);
}
