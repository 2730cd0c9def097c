/*
 * Gathers what sharing a record needs besides its facts: titles, pictures, the usage event, and
 * where codes and WeChat links lead. `profileOf` picks the builder by the type of the share, and
 * each builder reads only the record that it is given.
 */
import { bfcPrice, isSome, wholePart, withUnit } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { FunctionOf } from '../../core/usagePoints';
import type { SharedGarden } from '../../domain/houses/buildings/gardenRecords';
import type { ActualUse } from '../../domain/houses/houses';
import type {
  Shared,
  SharedHouse,
  SharedOutlet,
  SharedPicture,
  SharedProduct,
  SharedRecords,
  SharePageType,
} from '../../domain/sharing';

/** The page of the mini-program that a code opens. */
export type DetailSource =
  | 'OFFICE_DETAIL'
  | 'SHOP_DETAIL'
  | 'SALE_OFFICE_DETAIL'
  | 'SALE_SHOP_DETAIL'
  | 'BUILDING_DETAIL'
  | 'SHARE_DETAIL'
  | 'SHARE_OFFICE_DETAIL'
  | 'BROKER_SHOP';

/** Everything that sharing needs except the facts. */
type Profile = {
  /** What brokers call it. */
  name: '房源' | '大厦' | '网点';
  title: string;
  /**
   * Read-only because these can be the record's own lists: changing one would change the shared
   * data.
   */
  pictures: readonly SharedPicture[];
  /**
   * The attribute names differ by module: `房源ID` and `房源编号` for rooms, one id for buildings or
   * outlets.
   */
  usage: { module: FunctionOf<'MARKETING'>; attributes: Record<string, unknown> };
  code: DetailSource;
  /** For WeChat: the title, the page of the mini-program, and the section of the public site. */
  wechat: { title: string; page: string; site: string };
  /** The text beside the picture in the preview of its card. */
  caption: string;
};

/**
 * Takes the kind of deal first, so that the table below can make one builder for rent and one for
 * sale.
 */
const houseProfile =
  (isSale: boolean) =>
  (house: SharedHouse): Profile => {
    // Only shops have pages of their own. Any other use, a factory too, goes to the office pages,
    // and just the caption names it more closely through `wordFor`.
    const isShop = house.actualUseEnum === 'SHOP';
    // Also the folder of the page. A shop for sale gets
    // "/package-vmra-shopopt/pages/saleShop/detail/detail", the code `SALE_SHOP_DETAIL` and the
    // section "shop/sale".
    const kind = isSale ? (isShop ? 'saleShop' : 'saleOffice') : isShop ? 'shop' : 'office';
    const area = withUnit(wholePart(house.coveredArea), '平米');
    return {
      name: '房源',
      title: house.gardenName,
      pictures: house.appointImageModel ?? [],
      usage: { module: 'ROOM_SHARE', attributes: { 房源ID: house.roomId, 房源编号: house.roomNo } },
      code: `${isSale ? 'SALE_' : ''}${isShop ? 'SHOP' : 'OFFICE'}_DETAIL`,
      wechat: {
        title: `${house.gardenName ?? ''}${area}，这套${isShop ? '商铺' : '房源'}非常赞，一起来看看`,
        page: `${isShop ? '/package-vmra-shopopt' : ''}/pages/${kind}/detail/detail`,
        site: `${isShop ? 'shop' : 'office'}/${isSale ? 'sale' : 'rent'}`,
      },
      caption: `${joined([house.gardenName, area], ' ')} 这套${wordFor(house)}非常赞，一起来看看`,
    };
  };

/**
 * Uses that are not listed get the general word "房源".
 */
const uses: Partial<Record<ActualUse, string>> = { SHOP: '商铺', FACTORY: '厂房' };

/** The word for a house of this use, as customers know it. */
export const wordFor = (item: object) =>
  ('actualUseEnum' in item && uses[item.actualUseEnum as ActualUse]) || '房源';

/** If nothing is offered in the building, its lowest price is 0. Customers then get no price. */
function gardenProfile(garden: SharedGarden): Profile {
  const { gardenName, leaseType, minUnitRent, saleMinUnitRent } = garden;
  // The caller chooses how a rent is written: as a whole number in the WeChat title, with its
  // fraction in the caption. A sale price ignores that choice. `Number(...) || null` turns 0 into
  // a missing price.
  const priceFrom = (writeRent: typeof wholePart) =>
    leaseType === 'SALE'
      ? withUnit(bfcPrice(Number(saleMinUnitRent) || null, true), '万元/㎡起')
      : withUnit(writeRent(Number(minUnitRent) || null), '元/㎡/月起');
  return {
    name: '大厦',
    title: gardenName ?? '',
    pictures: garden.gardenImage,
    usage: { module: 'GARDEN_SHARE', attributes: { 大厦id: garden.gardenId } },
    code: 'BUILDING_DETAIL',
    wechat: {
      title: `${gardenName ?? ''} ${priceFrom(wholePart)}`,
      page: '/package-building/detail/detail',
      site: 'building',
    },
    caption: joined([gardenName, priceFrom(bfcPrice)], ' '),
  };
}

/**
 * Without a price the title ends after the name; the facts of an outlet say "价格面议" instead.
 */
const outletProfile = (outlet: SharedOutlet): Profile => ({
  name: '网点',
  title: outlet.name ?? '',
  pictures: outlet.allImage ?? [],
  usage: { module: 'WEBSITES_SHARE', attributes: { 网点id: outlet.id } },
  code: 'SHARE_DETAIL',
  wechat: {
    title: `${outlet.name ?? ''} ${isSome(outlet.minUnitPrice) ? wholePart(outlet.minUnitPrice) + '元/工位/月起' : ''}`,
    page: '/pages/share/detail/detail',
    site: 'share',
  },
  caption: outlet.name ?? '',
});

const productProfile = (product: SharedProduct): Profile => {
  // Serves as the title and opens the one for WeChat. The caption joins the same two names with a
  // dot.
  const title = joined([product.name, product.websiteName], ' ');
  return {
    name: '房源',
    title,
    pictures: product.imgUrlList ?? [],
    usage: {
      module: 'ROOM_SHARE',
      attributes: { 房源ID: product.shareRoomId, 房源编号: product.productNo },
    },
    code: 'SHARE_OFFICE_DETAIL',
    wechat: {
      title: `${title} ${product.type && product.type !== 'CUSTOMIZABLE' ? '拎包入住' : ''}`,
      page: '/pages/shareOffice/detail/detail',
      site: 'shareOffice',
    },
    caption: joined([product.name, product.websiteName], '.'),
  };
};

/**
 * Each share type must have an entry, and its builder must accept the record of that type.
 */
const profiles: { [Type in SharePageType]: (record: SharedRecords[Type]) => Profile } = {
  ROOM: houseProfile(false),
  SALEROOM: houseProfile(true),
  GARDEN: gardenProfile,
  WEBSITE: outletProfile,
  SHAREROOM: productProfile,
};

/**
 * The type parameter keeps the record and its type together, so the builder that is found fits the
 * data.
 */
export const profileOf = <Type extends SharePageType>({ sharePageType, shareData }: Shared<Type>) =>
  profiles[sharePageType](shareData);
