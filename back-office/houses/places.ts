import { type Answers, type Ask, withRight } from '../answers.ts';
import { businessAreas } from '../geography/cities.ts';
import { gardens, shortName } from '../geography/gardens.ts';
import { findHouses } from './lists/pages.ts';
import { findProducts } from './shared-offices/products.ts';

/** The towers of the searched buildings. With several buildings each tower says to which it belongs. */
const towers = (ask: Ask) => {
  const { gardenIds = [], actualUseEnum } = ask.query;
  const houses = findHouses(ask, { gardenIds, actualUseEnum });
  return gardens
    .filter(({ gardenId }) => gardenIds.includes(gardenId))
    .flatMap((garden) =>
      garden.towers.map(({ id, name }) => ({
        id,
        name: gardenIds.length > 1 ? `${shortName(garden)}${name}` : name,
        more: houses.filter(({ tower }) => tower.id === id).length,
      })),
    )
    .filter(({ more }) => more > 0);
};

/** The business areas of a region with the number of houses that can be had in each. */
const areasWith = (count: (ask: Ask, businessAreaId: string) => number) => (ask: Ask) =>
  businessAreas
    .filter(({ regionId }) => regionId === String(ask.query.regionId))
    .map((area) => ({ ...area, more: count(ask, area.id) }));

const housesFor = (lease: string) =>
  areasWith((ask, id) => {
    const { actualUseEnum, roomStatusEnum = lease } = ask.query;
    const query = {
      businessAreaIds: [id],
      leaseTypeEnum: lease,
      actualUseEnum,
      roomStatusEnums: [roomStatusEnum],
    };
    return findHouses(ask, query).length;
  });

export const placeAnswers: Answers = {
  'GET /security/garden/garden/buildingTotalAmount': withRight('KIV_ROOM_SELECT', towers),
  'GET /security/room/room/selectRegionRoomAmountByRegionId': housesFor('RENT'),
  'GET /security/room/room/getRegionRoomTotalAmount': (ask) =>
    housesFor('RENT')(ask).reduce((total, { more }) => total + more, 0),
  'GET /security/room/saleRoom/selectRegionSaleRoomAmountByRegionId': housesFor('SALE'),
  'GET /security/shareRoom/shareOffice/selectRegionShareRoomAmountByRegionId': areasWith(
    (ask, id) => findProducts(ask, { businessAreaIds: [id] }).length,
  ),
};
