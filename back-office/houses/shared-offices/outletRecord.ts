/*
 * Builds the record of one outlet and the parts of it that others use. Most facts are rolled with
 * dice named after the outlet, while a few follow from its id, and prices and free seats are
 * worked out from its products. outletRecord puts all of this together; the list of outlets takes
 * only the offer, and the details of a product take only the facts. What the outlet shares with
 * its tenants comes from one fixed list of areas, of which each outlet gets a selection.
 */
import type {
  OutletFacts,
  OutletOffer,
  OutletRecord,
  SharedArea,
} from '../../../app/domain/houses/outlets/outlets.ts';
import { gardenFacts } from '../../gardens/facts.ts';
import { diceOf } from '../../invention/dice.ts';
import { inventedCompany } from '../../invention/names.ts';
import type { Office } from '../../office.ts';
import { picture } from '../../pictures/address.ts';
import { labels } from '../labels.ts';
import type { Outlet } from './outlets.ts';

const offers = (words: Record<string, string>): OutletOffer[] =>
  Object.entries(words).map(([id, name]) => ({ id, name }));

const facilities = offers({
  PANTRY: '茶水间',
  WIFI: '无线网络',
  OFFICE_FURNITURE: '办公家具',
  COPY_PRINTING: '打印复印',
  CENTRAL_AIR_CONDITIONING: '中央空调',
  FRIDGE: '冰箱',
  MICROWAVE_OVEN: '微波炉',
  BATHROOM_ACCESSORY: '淋浴间',
});
const services = offers({
  TAX: '税务代理',
  BUSINESS_REGISTRATION: '工商注册',
  LEGAL_SERVICES: '法律咨询',
  ADMINISTRATIVE_RECEPTION: '前台接待',
  OFFICE_CLEANING: '保洁',
  AFTERNOON_TEA: '下午茶',
});

/** `id` is the kind of room, by which outlets are found, and `drawing` what its pictures show. */
type Area = SharedArea & { id: string; drawing?: string; pictures: number };

/**
 * The order here is the order in the answers. The fields id, drawing and pictures serve only to
 * find outlets and to make picture addresses, and areaRecords takes them out.
 */
const areas: Area[] = [
  {
    id: 'MEETING_ROOM',
    drawing: 'meetingRoom',
    nameDesc: '会议室',
    charge: 'Y',
    pictures: 3,
    directions:
      '共四间会议室，分别可容纳六人、八人、十二人和二十人，均配有投影、白板和视频会议设备。请在前台或小程序提前一天预订，每小时六十元起，租客每月享有四小时免费时长，超出部分按实际使用时间结算。',
  },
  {
    id: 'ROADSHOW',
    drawing: 'meetingRoom',
    customName: '听海路演厅',
    nameDesc: '路演厅',
    charge: 'Y',
    pictures: 2,
    directions: '可容纳八十人，配有音响和舞台灯光。',
  },
  {
    id: 'PANTRY',
    drawing: 'shopInside',
    nameDesc: '茶水间',
    charge: 'N',
    pictures: 1,
    directions: '咖啡、茶和饮用水免费。',
  },
  { id: 'PHONE_BOOTH', nameDesc: '电话间', charge: 'N', pictures: 0, directions: '' },
  {
    id: 'LOUNGE',
    drawing: 'reception',
    nameDesc: '休闲区',
    charge: 'N',
    pictures: 4,
    directions: '全天开放。',
  },
];

/** Rooms that all tenants can use. Some outlets have none. */
export function areasOf({ websiteId }: Outlet) {
  const { chance } = diceOf(`outlet ${websiteId}`)('areas');
  // Every sixth id has no areas: 804 is 6 × 134, so such an outlet shares nothing, not even a
  // meeting room.
  if (Number(websiteId) % 6 === 0) return [];
  // The meeting room is certain wherever there are areas at all; each other area gets a chance of
  // its own. The filter by areas and the outlet's record both call this, so they have to get the
  // same selection for the same outlet.
  return areas.filter(({ id }) => id === 'MEETING_ROOM' || chance(0.7));
}

/**
 * Makes as many picture addresses as the area counts, such as W801-PANTRY-0 for the pantry's only
 * one. An area with 0 pictures gets an empty list.
 */
const areaRecords = (outlet: Outlet): SharedArea[] =>
  areasOf(outlet).map(({ id, drawing = 'room', pictures, ...area }) => ({
    ...area,
    images: Array.from({ length: pictures }, (_, index) => ({
      imgUrl: picture(drawing, `W${outlet.websiteId}-${id}-${index}`),
    })),
  }));

/** Facts of an outlet, which the details of its products show, too. */
export function outletFacts(outlet: Outlet): OutletFacts {
  const { websiteId, garden, tower, floor, rentalCompanyName } = outlet;
  const dice = diceOf(`outlet ${websiteId}`);
  // RENTAL fills two of the four entries. The pick decides which names are given below: the rental
  // company and perhaps a trustee for RENTAL, the garden's developer for COMPANY, and none of them
  // for PERSONAL.
  const propertyRightType = dice('right').pick(['RENTAL', 'RENTAL', 'COMPANY', 'PERSONAL'] as const);
  // The newest outlet isn't marked on the map yet.
  const hasPlace = websiteId !== '820';
  return {
    cityCode: garden.cityCode,
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    buildingName: tower.name,
    floors: [{ name: `${floor}层` }, ...(dice('floors').chance(0.4) ? [{ name: `${floor + 1}层` }] : [])],
    regionName: garden.regionName,
    latitude: hasPlace ? garden.latitude : null,
    longitude: hasPlace ? garden.longitude : null,
    websiteEnteredCompanyModelList: Array.from({ length: dice('tenants').pick([0, 3, 5]) }, (_, index) => ({
      name: inventedCompany(dice(`tenant ${index}`)),
    })),
    propertyRightType,
    propertyRightTypeDesc: labels.roomPropertyRightTypeEnum[propertyRightType],
    rentalCompanyName: propertyRightType === 'RENTAL' ? rentalCompanyName : null,
    rentalTrusteeshipName: propertyRightType === 'RENTAL' ? dice('trustee').pick(['', '湾心资产托管']) : null,
    companyName: propertyRightType === 'COMPANY' ? `${gardenFacts(garden).developer}有限公司` : null,
    sharedFacilityList: dice('facilities').chance(0.85) ? facilities : [],
    provideServicesList: dice('services').chance(0.75) ? services : [],
    websiteShareAreaModelList: areaRecords(outlet),
  };
}

/**
 * An empty list adds up to 0, which offeredBy turns into null.
 */
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** How many products the outlet has, and their prices. */
export function offeredBy({ houses }: Office, outlet: Outlet) {
  // Compares the objects themselves, so the outlet has to be the one from the outlets list; a copy
  // with the same id would have no products.
  const products = houses.products.filter((product) => product.outlet === outlet);
  // Made-to-order spaces have no unit price. Left in, their undefined would make both the minimum
  // and the maximum NaN.
  const prices = products
    .flatMap(({ minUnitPrice, maxUnitPrice }) => [minUnitPrice, maxUnitPrice])
    .filter((price) => price !== undefined);
  // Free seats are units times seats per unit: 5 offices for 4 and 20 open seats make 40.
  // Made-to-order spaces have 0 seats per unit and add nothing. Without prices the limits are
  // null, as Math.min of nothing would be Infinity.
  return {
    products,
    minUnitPrice: prices.length ? Math.min(...prices) : null,
    maxUnitPrice: prices.length ? Math.max(...prices) : null,
    rentAmount:
      sum(products.map(({ productAmount, stationAmount }) => productAmount * stationAmount)) || null,
  };
}

/** Some outlets have no pictures yet. */
export const hasPictures = ({ websiteId }: Outlet) => Number(websiteId) % 5 > 0;

export function outletRecord(office: Office, outlet: Outlet): OutletRecord {
  const { websiteId, websiteName, garden } = outlet;
  // Keeps the products out of the record, which only needs the sums and, further down, a count.
  const { products, ...offered } = offeredBy(office, outlet);
  // The stations are all seats, free and let: 40 free ones and 100 rolled as let make 140, and
  // null stays null if none are free. rentTypeAmount counts products with something left,
  // made-to-order ones included, so it can be above 0 even when rentAmount is null.
  return {
    ...outletFacts(outlet),
    ...offered,
    id: websiteId,
    name: websiteName,
    extranetId: `9${websiteId}`,
    extranetRoomStatus: Number(websiteId) % 7 === 0 ? 'DISABLED' : 'ENABLED',
    businessAreaName: garden.businessAreaName,
    allImage: hasPictures(outlet)
      ? ['', '-1', '-2', '-3'].map((count) => ({ imgUrl: picture('room', `W${websiteId}${count}`) }))
      : [],
    stations:
      offered.rentAmount && offered.rentAmount + diceOf(`outlet ${websiteId}`)('let').between(30, 240),
    rentTypeAmount: products.filter(({ productAmount }) => productAmount > 0).length,
    commissionPlan: outlet.commission,
  };
}
