/*
 * Answers with the full record of one house, and with the buildings nearby that have similar
 * houses on offer. The record starts from the one used in lists and adds invented details, hiding
 * the room number and the key's place from those without a role in the house. The search around it
 * counts the houses found in each garden and drops gardens that have none.
 */
import { type Answer, type Answers, type Ask, Refusal, withRight } from '../answers.ts';
import { distance } from '../geography/distance.ts';
import { gardens } from '../geography/gardens.ts';
import { inventedName } from '../names.ts';
import { picture } from '../pictures/address.ts';
import { described } from './labels.ts';
import { listRecord } from './listRecord.ts';
import { findHouses } from './pages.ts';
import { holdsRole } from './stock/roles.ts';

/**
 * A house with a picture gets one image per kind. The first kind shows the house's own picture,
 * the other four get pictures named after its roomNo and their position.
 */
const kinds = ['办公室', '办公区', '会议室', '前台', '茶水间'];

/**
 * Makes the answer for one lease, so that the two detail routes share all but the lease they
 * accept.
 */
const detailOf =
  (lease: string): Answer =>
  ({ office, person, query }) => {
    const house = office.houses.list.find(({ roomId }) => roomId === String(query.roomId));
    // An unknown id leaves house undefined, so it is refused just like a house of the other lease.
    if (house?.leaseTypeEnum !== lease) throw new Refusal('E0001', '房源不存在');
    const record = listRecord(house, person);
    const isKnown = holdsRole(house, person.id);
    const index = Number(house.roomId);
    // The fields after the spread win over those of the list record. A house without a key keeps
    // its empty keyTypeEnum as the remark, so '**' appears only where there is a key to hide.
    // insideArea goes with the fixed usageRate of 72: an area of 100 gives 72.
    return {
      ...record,
      roomNumber: isKnown ? house.roomNumber : '**',
      keyRemark: house.keyTypeEnum && (isKnown ? '钥匙在大堂前台，凭工牌领取' : '**'),
      insideArea: Math.round(house.coveredArea * 0.72),
      usageRate: 72,
      extranetRoomStatus: 'ENABLED',
      roomRentInfoModel: {
        price: house.price,
        unitPrice: house.unitPrice,
        roomTenancyAmount: 12,
        freeDays: 30,
        roomPaymentWayEnumDesc: '押二',
        roomPaymentMoneyEnumDesc: '付一',
      },
      roomContactModels: [
        described({
          contactId: `3${house.roomId}`,
          name: inventedName(index),
          phone: `138****${String(index).slice(-4)}`,
          roomContactRelationEnum: 'OWNER',
          real: 'Y',
          operatorPhotoUrl: picture('face', inventedName(index)),
        }),
      ],
      appointImageModel: house.imgUrl
        ? kinds.map((appointImageTypeEnumDesc, count) => ({
            imgUrl: count ? picture('room', `${house.roomNo}-${count}`) : house.imgUrl,
            appointImageTypeEnumDesc,
          }))
        : [],
      waitAppointImageModel: [],
      dutyMaintainerVOS: [],
    };
  };

/** How far from a house its neighbourhood reaches, in metres. */
const NEIGHBOURHOOD = 5000;

/** Buildings around a house's own where something of the same kind is to be had. */
const surroundings = (ask: Ask) => {
  // The type serves below as both the lease and the state, because a house on the market has its
  // lease as its state.
  const { gardenId, actualUseEnum, roomTypeEnum = 'RENT' } = ask.query;
  const centre = gardens.find((garden) => garden.gardenId === String(gardenId));
  if (!centre) return [];
  // Searched once for all gardens. The loop below only counts within this result.
  const houses = findHouses(ask, {
    actualUseEnum,
    leaseTypeEnum: roomTypeEnum,
    roomStatusEnums: [roomTypeEnum],
  });
  // The house's own garden is left out, and so is one exactly 5000 metres away. Both the exclusion
  // and the count compare garden objects by identity, so the houses must refer to the very objects
  // in gardens. The nearest comes first.
  return gardens
    .map((garden) => ({ garden, away: distance(centre, garden) }))
    .filter(({ garden, away }) => garden !== centre && away < NEIGHBOURHOOD)
    .toSorted((one, other) => one.away - other.away)
    .map(({ garden, away }) => ({
      gardenId: garden.gardenId,
      gardenName: garden.gardenName,
      cityCode: garden.cityCode,
      latitude: garden.latitude,
      longitude: garden.longitude,
      distance: away,
      roomAmount: houses.filter((house) => house.garden === garden).length,
    }))
    .filter(({ roomAmount }) => roomAmount > 0);
};

export const detailAnswers: Answers = {
  'GET /security/room/room/getRoomKivDetail': withRight('KIV_ROOM_SELECT', detailOf('RENT')),
  'GET /security/room/saleRoom/getSaleRoomKivDetail': withRight('KIV_SALE_ROOM_SELECT', detailOf('SALE')),
  'GET /security/room/room/getSurroundingRoomInfo': surroundings,
};
