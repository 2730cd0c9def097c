/*
 * Answers requests about the rooms of one group, which is either a garden or a business centre
 * inside it. The query is first turned into a garden id, then the houses for rent in that garden
 * are fetched, and for a centre only those that belong to it are kept. The room list, the counts
 * per area band and the count per kind of seat all start from this one selection, so their numbers
 * agree for the same group. The pictures come straight from the garden instead.
 */
import type { GroupRoomRecord } from '../../app/domain/houses/buildings/gardenRecords.ts';
import { type Answers, type Asker, page, withRight } from '../answers.ts';
import { gardens } from '../geography/gardens.ts';
import { findHouses } from '../houses/lists/pages.ts';
import type { House } from '../houses/stock/house.ts';
import { centresIn, isInCentre, seatRent } from './centres.ts';
import { picturesOf } from './garden.ts';

type Group = { businessCenterId?: string; gardenId?: string };

/** A business centre has the id of its building with a "C" before it. */
const gardenIdOf = ({ businessCenterId, gardenId }: Group) =>
  businessCenterId ? String(businessCenterId).replace('C', '') : String(gardenId);

/**
 * The kind isn't stored but follows from the id, so it stays the same between requests: 1002
 * divides by 3 and is an open seat, 1003 leaves 1 and is a private office.
 */
const seatsOf = ({ roomId }: House) => (Number(roomId) % 3 ? 'PRIVATE_OFFICE' : 'OPEN_LOCATION');

const roomsOf = (ask: Asker & { query: Group }) =>
  findHouses(ask, { gardenId: gardenIdOf(ask.query), roomStatusEnums: ['RENT'] }).filter(
    (house) => !ask.query.businessCenterId || isInCentre(house),
  );

type Band = { minCoveredArea?: string | number; maxCoveredArea?: string | number };
/**
 * The lower bound is included and the upper is not, so a house of 200 falls into the band 200–300
 * and not also into 100–200. A bound left undefined doesn't limit.
 */
const isWithin = ({ coveredArea }: House, { minCoveredArea = 0, maxCoveredArea = Infinity }: Band) =>
  coveredArea >= Number(minCoveredArea) && coveredArea < Number(maxCoveredArea);

const toRow = (house: House, isCentre: boolean): GroupRoomRecord => ({
  roomId: house.roomId,
  imgUrl: house.imgUrl,
  buildingName: house.tower.name,
  floors: house.floors,
  roomNumber: '',
  roomTypeEnum: isCentre ? seatsOf(house) : '',
  decorationEnum: house.roomDecorationEnum,
  coveredArea: house.coveredArea,
  price: house.price,
  unitPrice: isCentre ? seatRent(house) : house.unitPrice,
  updateTime: house.followTime,
});

export const groupAnswers: Answers = {
  'GET /security/room/room/pageRoomForGroup': withRight('KIV_ROOM_SELECT', (ask) =>
    page(centresIn(ask, ask.query), ask.query),
  ),
  'GET /security/room/room/pageRoomListForGroup': withRight('KIV_ROOM_SELECT', (ask) => {
    const { query } = ask;
    const { roomTypeEnum, businessCenterId } = query;
    // All filters run before the rooms are paged, so that pages are cut from matching rooms only.
    const rooms = roomsOf(ask)
      .filter((house) => isWithin(house, query))
      .filter((house) => !roomTypeEnum || seatsOf(house) === roomTypeEnum);
    const found = page(rooms, query);
    return { ...found, items: found.items.map((house) => toRow(house, !!businessCenterId)) };
  }),
  'GET /security/room/room/queryRoomKivCountForCoveredArea': withRight('KIV_ROOM_SELECT', (ask) => {
    const rooms = roomsOf(ask);
    // Bands without a room are left out, so the answer can be shorter than the list of bands sent.
    return ask.query.roomKivCountForCoveredAreaQueryForms
      .map((band) => ({
        partName: band.partName,
        amount: rooms.filter((house) => isWithin(house, band)).length,
      }))
      .filter(({ amount }) => amount > 0);
  }),
  'GET /security/room/room/getRoomKivCountForStationByBusinessCenterId': withRight(
    'KIV_ROOM_SELECT',
    (ask) => {
      const rooms = roomsOf(ask);
      const openAmount = rooms.filter((house) => seatsOf(house) === 'OPEN_LOCATION').length;
      // Offices are whatever isn't an open seat, so both amounts always add up to the total.
      return { totalAmount: rooms.length, openAmount, officeAmount: rooms.length - openAmount };
    },
  ),
  'GET /security/room/room/selectRoomImgForGroup'({ query }) {
    const garden = gardens.find(({ gardenId }) => gardenId === gardenIdOf(query));
    return garden ? picturesOf(garden) : [];
  },
};
