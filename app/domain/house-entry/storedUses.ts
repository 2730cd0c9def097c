/*
 * Reads the fields that only some uses of a house have. `houseFrom` picks a reader from `ofUse` by
 * `actualUseEnum` and spreads its result over the common fields. Shops and factories keep theirs
 * in nested records that may be absent, offices on the house itself. The `Whole` return types make
 * the compiler ask for each field and its name.
 */
import type { RoomRecord } from '../houses/roomRecord.ts';
import type { Whole } from './houseForm.ts';
import type { Factory, Office, Shop, ShopLists } from './houseParts.ts';
import { typed } from './typed.ts';

/**
 * `water` is stored on the house and not in `roomShopModel`, so it is read even when the shop's
 * own record is absent.
 */
function shopIn({ roomShopModel, water }: RoomRecord): Whole<Shop & ShopLists & Pick<Office, 'water'>> {
  // The lists are taken apart from the rest because the form needs arrays: without stored ones
  // they become []. The names are joined with commas for reading, so ['a', 'b'] becomes 'a,b'.
  const { shopIndustryTypeEnum, shopIndustryTypeEnumDesc, shopFeaturesTypeEnum, ...shop } =
    roomShopModel ?? {};
  return {
    water,
    shopTypeEnum: shop.shopTypeEnum,
    shopDetailTypeEnum: shop.shopDetailTypeEnum,
    shopDetailTypeEnumDesc: shop.shopDetailTypeEnumDesc,
    transferShop: shop.transferShop,
    smokePipe: shop.smokePipe,
    sewagePipe: shop.sewagePipe,
    managementStatusEnum: shop.managementStatusEnum,
    entranceFees: typed(shop.entranceFees),
    shopDeep: typed(shop.shopDeep),
    facadeWidth: typed(shop.facadeWidth),
    shopIndustryTypeEnum: shopIndustryTypeEnum ?? [],
    shopIndustryTypeEnumDesc: shopIndustryTypeEnumDesc?.join(),
    shopFeaturesTypeEnum: shopFeaturesTypeEnum ?? [],
  };
}

function factoryIn({ roomFactoryModel }: RoomRecord): Whole<Factory> {
  // Without a stored factory the numbers become null and the other fields undefined.
  const factory = roomFactoryModel ?? {};
  return {
    factoryUseTypeEnum: factory.factoryUseTypeEnum,
    factoryTypeEnum: factory.factoryTypeEnum,
    factoryTypeEnumDesc: factory.factoryTypeEnumDesc,
    floorStructureEnum: factory.floorStructureEnum,
    floorStructureEnumDesc: factory.floorStructureEnumDesc,
    factoryArea: typed(factory.factoryArea),
    division: factory.division,
    fireControl: factory.fireControl,
    officeArea: typed(factory.officeArea),
    dormitoryArea: typed(factory.dormitoryArea),
    openSpaceArea: typed(factory.openSpaceArea),
    newOldDegreeEnum: factory.newOldDegreeEnum,
    newOldDegreeEnumDesc: factory.newOldDegreeEnumDesc,
    factoryElevator: factory.factoryElevator,
    supplyVoltage: typed(factory.supplyVoltage),
  };
}

/**
 * 0 rooms stay '0' here, unlike 0 seats, which `houseFrom` turns into null.
 */
const officeIn = ({ water, elevator, officePattern, openPattern }: RoomRecord): Whole<Office> => ({
  water,
  elevator,
  officePattern: typed(officePattern),
  openPattern: typed(openPattern),
});

/** The fields that depend on the use of the house. */
export const ofUse = { BUILDING: officeIn, LIVINGBUILDING: officeIn, SHOP: shopIn, FACTORY: factoryIn };
