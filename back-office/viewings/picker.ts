/*
 * Answers the searches with which a viewing is put together: rooms, shared offices and people to
 * come along. The two room searches filter first, then cut out a page, and turn just the items of
 * that page into rows. `roomRow` and `shareRoomRow` flatten a house or product together with its
 * garden and its tower or outlet. Nothing here changes the office's data.
 */
import type { BandLookRoomRow, BandLookShareRoomRow } from '../../app/domain/viewings/viewings.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, page, type Queried } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { described } from '../houses/labels.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import { particularsOf } from '../houses/shared-offices/productDetail.ts';
import { findProducts, limitsOf } from '../houses/shared-offices/products.ts';
import type { House } from '../houses/stock/house.ts';
import { maySee } from '../houses/whose.ts';

function findRooms({ office, person, query }: Queried<'/security/room/room/pageBandLookRoom'>) {
  const { businessSegmentsEnum, gardenName = '', buildingName = '', roomNumber = '' } = query;
  // Any segment other than TRANSACTION, a missing one included, searches rooms to let.
  const state = businessSegmentsEnum === 'TRANSACTION' ? 'SALE' : 'RENT';
  // Filters that were not given are empty strings, and every string includes the empty string, so
  // they let all rooms pass. Those given match any part of a name, and all of them have to match.
  return office.houses.list.filter(
    (house) =>
      maySee(person, house) &&
      house.roomStatusEnum === state &&
      house.garden.gardenName.includes(gardenName) &&
      house.tower.name.includes(buildingName) &&
      house.roomNumber.includes(roomNumber),
  );
}

function roomRow(house: House, persons: Person[]): BandLookRoomRow {
  const { garden, tower } = house;
  const { actualUseEnumDesc, roomDecorationEnumDesc } = described(house);
  // May find nobody. The id and name in the row come from the house and remain, while organization
  // and position become empty strings.
  const maintainer = persons.find(({ id }) => id === house.expandId);
  // `roomPrice` is filled for houses whose lease type is SALE and is null for others, whereas
  // `roomUnitPrice` is passed on for both. `expandTimeDesc` keeps the first ten characters of the
  // formatted time.
  return {
    roomId: house.roomId,
    imgUrl: house.imgUrl,
    actualUseEnum: house.actualUseEnum,
    actualUseEnumDesc,
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    buildingName: tower.name,
    roomNumber: house.roomNumber,
    floors: house.floors,
    coverArea: house.coveredArea,
    decorationDesc: roomDecorationEnumDesc,
    regionName: garden.regionName,
    businessAreaName: garden.businessAreaName,
    expandTimeDesc: minuteOf(house.expandTime).slice(0, 10),
    roomPrice: house.leaseTypeEnum === 'SALE' ? house.price : null,
    roomUnitPrice: house.unitPrice,
    latitude: garden.latitude,
    longitude: garden.longitude,
    maintainId: house.expandId,
    maintainName: house.expandName,
    maintainOrgId: maintainer?.orgId ?? '',
    maintainPositionId: maintainer?.positionId ?? '',
  };
}

function shareRoomRow(product: Product): BandLookShareRoomRow {
  const { outlet, garden } = product;
  // The default covers a product whose particulars have no decoration at all, so that the row
  // holds null and not undefined.
  const { decorationDesc = null, incStationNeedPay } = particularsOf(product);
  return {
    id: product.shareRoomId,
    imgUrlList: product.imgUrlList,
    name: product.name,
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    buildingName: outlet.tower.name,
    websiteId: outlet.websiteId,
    websiteName: outlet.websiteName,
    regionName: garden.regionName,
    businessAreaName: garden.businessAreaName,
    decorationDesc,
    type: product.type,
    stationAmount: product.stationAmount,
    incStation: product.incStation as 'Y' | 'N',
    incStationNeedPay: incStationNeedPay as 'Y' | 'N' | null,
    customWay: product.customWay,
    ...limitsOf(product),
    productAmount: product.productAmount,
    minPrice: product.minPrice,
    maxPrice: product.maxPrice,
    latitude: garden.latitude,
    longitude: garden.longitude,
  };
}

export const pickerAnswers: Answers = {
  'GET /security/room/room/pageBandLookRoom'(ask) {
    // Paging before mapping keeps the search for the maintainer among all persons to the rows that
    // are shown. The spread carries over whatever else `page` returns, and `items` replaces the
    // houses by their rows.
    const found = page(findRooms(ask), ask.query);
    return { ...found, items: found.items.map((house) => roomRow(house, ask.office.account.persons)) };
  },
  'GET /security/shareRoom/shareOffice/queryShareRoom'(ask) {
    // Garden and outlet have to match exactly and are skipped when empty or missing. The name
    // matches in part, so an empty one lets all products pass.
    const { gardenId, websiteId, name = '' } = ask.query;
    const products = findProducts(ask, {}).filter(
      (product) =>
        (!gardenId || product.garden.gardenId === gardenId) &&
        (!websiteId || product.outlet.websiteId === websiteId) &&
        product.name.includes(name),
    );
    // The page is cut from the filtered products, so its contents reflect the three conditions
    // above.
    const found = page(products, ask.query);
    return { ...found, items: found.items.map(shareRoomRow) };
  },
  'GET /openapi/combo/person/getBandLookPeople': ({ office, query: { peopleName = '' } }) =>
    office.account.persons
      .filter(({ name }) => name.includes(peopleName))
      .map((person) => ({
        peopleId: person.id,
        peopleName: person.name,
        peopleOrgId: person.orgId,
        peopleOrgName: person.orgName,
        peoplePositionId: person.positionId,
      })),
};
