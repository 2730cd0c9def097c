/*
 * Turns stock houses, shared-office products, outlets and gardens into the cards that chats show,
 * and looks them up by id. Two type fields of the request decide which kind is searched. Each card
 * travels with the back office's id, so that a request can name either that or the public one.
 * `housesToRead` takes what `findAsked` has found and drops what the broker may not see; for that
 * check shared offices and outlets count as rentals.
 */
import type { ChatCard } from '../../app/domain/chats/chats.ts';
import type { Asker, Fields } from '../answers.ts';
import { type Garden, gardens, shortName } from '../geography/gardens.ts';
import { offeredBy } from '../houses/shared-offices/outletRecord.ts';
import { type Outlet, outlets } from '../houses/shared-offices/outlets.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import type { House } from '../houses/stock/house.ts';
import { maySee } from '../houses/whose.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';

type Found = {
  /** The back office's id. `extranetId` is the one on the public site. */
  id: string;
  card: ChatCard & { extranetId: string };
};

const placeOf = ({ gardenId, regionId, regionName, ...garden }: Garden) => ({
  gardenId,
  gardenName: shortName(garden),
  regionId,
  regionName,
  businessAreaId: garden.businessAreaId,
  businessAreaName: garden.businessAreaName,
});

/**
 * Rents are shown per month and anything else in units of 10,000 yuan: a `price` of 8000 reads
 * `8000元/月` for RENT, while 350 reads `350万元` for SALE.
 */
const houseCard = (house: House): Found => {
  const { roomId, extranetId, leaseTypeEnum, garden, tower, coveredArea, unitPrice, price, imgUrl } = house;
  const priceDesc = leaseTypeEnum === 'RENT' ? `${price}元/月` : `${price}万元`;
  const card = { leaseTypeEnum, extranetId, coveredArea, unitPrice, priceDesc, imgUrl };
  return { id: roomId, card: { ...placeOf(garden), ...card, buildingName: tower.name } };
};

const productCard = (product: Product): Found => {
  const { shareRoomId, extranetId, garden, outlet, name, minPrice, maxPrice, vmrUnitPrice } = product;
  // `minPrice` steps in only if `vmrUnitPrice` is null or undefined. If `least` ends up missing or
  // 0, the card says that the price is negotiable.
  const least = vmrUnitPrice ?? minPrice;
  return {
    id: shareRoomId,
    card: {
      ...placeOf(garden),
      leaseTypeEnum: 'SHARE',
      extranetId,
      buildingName: outlet.tower.name,
      businessAffairs: outlet.brandName,
      productName: name,
      pcTitle: `${outlet.brandName}(${shortName(garden)})·${name}`,
      minPrice: minPrice ?? null,
      maxPrice: maxPrice ?? null,
      priceDesc: least ? `${least}元/月` : '价格面议',
      imgUrl: product.imgUrlList[0]?.imgUrl ?? '',
    },
  };
};

const outletCard = (office: Office, outlet: Outlet): Found => {
  const { minUnitPrice } = offeredBy(office, outlet);
  return {
    id: outlet.websiteId,
    card: {
      ...placeOf(outlet.garden),
      leaseTypeEnum: 'NETWORK',
      extranetId: `9${outlet.websiteId}`,
      buildingName: outlet.tower.name,
      businessCenterName: outlet.websiteName,
      priceDesc: minUnitPrice ? `${minUnitPrice}元/工位·月起` : '价格面议',
      imgUrl: picture('room', `W${outlet.websiteId}`),
    },
  };
};

/**
 * The public id is the garden's own id behind a 7, so garden 1001 becomes `71001`. Outlets get a 9
 * in the same way: 801 becomes `9801`.
 */
const gardenCard = (garden: Garden): Found => ({
  id: garden.gardenId,
  card: {
    ...placeOf(garden),
    leaseTypeEnum: 'BUILDING',
    extranetId: `7${garden.gardenId}`,
    priceDesc: `${garden.rentLevel}元/㎡·月`,
    imgUrl: picture('building', garden.gardenId),
  },
});

/** Everything of the kind that the request asks for; of the many houses only those with these ids. */
function allOf(
  office: Office,
  { gardenLeaseTypeEnum, websiteSearchTypeEnum }: Fields,
  ids: string[],
): Found[] {
  // The search type is tested before the lease type and wins if both are given.
  const { list, products } = office.houses;
  if (websiteSearchTypeEnum === 'WEBSITE') return outlets.map((outlet) => outletCard(office, outlet));
  if (websiteSearchTypeEnum === 'GARDEN') return gardens.map(gardenCard);
  if (gardenLeaseTypeEnum === 'SHARE') return products.map(productCard);
  // A lease type other than RENT or SALE, or none, lets both through.
  return list
    .filter(({ roomId, extranetId }) => ids.includes(roomId) || ids.includes(extranetId))
    .filter(
      ({ leaseTypeEnum }) =>
        !['RENT', 'SALE'].includes(gardenLeaseTypeEnum) || leaseTypeEnum === gardenLeaseTypeEnum,
    )
    .map(houseCard);
}

/** Houses by their ids, in the same order. Chats use the ids of the public site. */
export function findAsked(office: Office, query: Fields) {
  // `roomIds` may be missing, a single value or a list. All become strings, because the ids are
  // compared with `===`: 5 turns into `['5']`.
  const ids = [query.roomIds ?? []].flat().map(String);
  const all = allOf(office, query, ids);
  // The whole list is searched for the public id first, so that one wins where the same number is
  // also another entry's back office id.
  const found = ids.map(
    (wanted) => all.find(({ card }) => card.extranetId === wanted) ?? all.find(({ id }) => id === wanted),
  );
  // Ids that match nothing drop out, so the result can be shorter than the request and positions
  // need not agree.
  return found.filter((one) => !!one);
}

/** As `findAsked`, without what the broker may not see. Buildings are open to everybody. */
export const housesToRead = ({ office, person }: Asker, query: Fields) =>
  findAsked(office, query).filter(
    ({ card: { leaseTypeEnum: kind } }) =>
      kind === 'BUILDING' || maySee(person, { leaseTypeEnum: kind === 'SALE' ? 'SALE' : 'RENT' }),
  );
