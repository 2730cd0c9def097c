/*
 * Invents one product of an outlet: its type, size and price, who entered it and when, and who
 * collected it. Most rolls are named after the product's id, but prices are rolled with the
 * outlet's dice, so that products in one outlet fit together. offerOf settles size and price
 * first, and openProduct builds the rest around them.
 */
import type { CustomWay, ShareRoomType } from '../../../app/domain/houses/houseRecords.ts';
import type { Person } from '../../account/persons.ts';
import { atWork, DAY } from '../../calendar.ts';
import { isAtMetro } from '../../geography/gardens.ts';
import { diceOf, type FieldDice } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';
import type { Outlet } from './outlets.ts';

const yesOrNo = (yes: boolean) => (yes ? 'Y' : 'N');

type Offer = {
  name: string;
  customWay: CustomWay;
  /** How much is still free: seats, offices or ㎡. */
  productAmount: number;
  /**
   * Seats in one unit: 1 for an open seat, 0 for a made-to-order space.
   */
  stationAmount: number;
  patternOpen: number;
  patternOffice: number;
  /**
   * Prices are for a whole unit, unit prices for one seat. All four are missing together in
   * made-to-order spaces.
   */
  minPrice?: number;
  maxPrice?: number;
  minUnitPrice?: number;
  maxUnitPrice?: number;
};

/** Size and price for a month. Made-to-order spaces have no price yet. */
function offerOf(dice: FieldDice, type: ShareRoomType, { websiteId, garden }: Outlet): Offer {
  if (type === 'CUSTOMIZABLE') {
    const customWay = dice('customWay').pick(['AREA', 'STATION'] as const);
    // Areas come in steps of 10 ㎡, so a roll of 37 gives 370; seats are taken as rolled.
    const productAmount =
      customWay === 'AREA' ? dice('left').between(10, 80) * 10 : dice('left').between(10, 120);
    return { name: '定制空间', customWay, productAmount, stationAmount: 0, patternOpen: 0, patternOffice: 0 };
  }
  const stationAmount = type === 'OPEN_STATION' ? 1 : dice('stationAmount').pick([2, 4, 6, 8, 10, 16, 24]);
  // An outlet has one price for a seat in an office, and a lower one for a seat in the open.
  const ofOutlet = diceOf(`outlet ${websiteId}`);
  const share = type === 'OPEN_STATION' ? 0.07 : 0.1;
  // Rounds to tens. With a rent level of 100 and a roll of 8, an office seat costs 100 × 8 × 0.1 ×
  // 10 = 800 and an open one 560.
  const seat = Math.round(garden.rentLevel * ofOutlet('seat').between(7, 10) * share) * 10;
  // Never below the seat price, so the range can't turn round. At 800 and a pick of 200, an office
  // for four costs 3200 to 4000.
  const dearest = seat + ofOutlet('dearest').pick([0, 100, 200]);
  // The number of rooms is capped at one for every four seats, rounded up: an office for 6 has at
  // most 2 rooms, one for 2 has just 1.
  return {
    name: type === 'OPEN_STATION' ? '开放工位' : `${stationAmount}人间`,
    customWay: '',
    productAmount: dice('soldOut').chance(0.12)
      ? 0
      : dice('left').between(1, type === 'OPEN_STATION' ? 40 : 6),
    stationAmount,
    patternOpen: type === 'OPEN_STATION' ? 0 : stationAmount,
    patternOffice:
      type === 'OPEN_STATION'
        ? 0
        : Math.min(dice('patternOffice').between(1, 3), Math.ceil(stationAmount / 4)),
    minPrice: seat * stationAmount,
    maxPrice: dearest * stationAmount,
    minUnitPrice: seat,
    maxUnitPrice: dearest,
  };
}

/** Seats, an office or a made-to-order space that an outlet lets. */
export function openProduct(shareRoomId: string, outlet: Outlet, staff: Person[]) {
  const dice = diceOf(shareRoomId);
  const type = dice('type').pick([
    'OPEN_STATION',
    'PRIVATE_OFFICE',
    'PRIVATE_OFFICE',
    'CUSTOMIZABLE',
  ] as const);
  const offer = offerOf(dice, type, outlet);
  const drawing = [2, 4].includes(offer.stationAmount) ? 'privateOffice' : 'openSpace';
  // Named after the outlet and the offer, so that offices of the same size in one outlet either
  // all have a platform price or all lack it. It is 90% of the lowest price: 2880 for 3200.
  // Without a price there is none.
  const platformPrice =
    offer.minPrice && diceOf(`outlet ${outlet.websiteId}`)(`platform price ${offer.name}`).chance(0.35)
      ? Math.round(offer.minPrice * 0.9)
      : undefined;
  // The staff can't be empty, as the id and name of the one picked are read below.
  const expander = dice('expander').pick(staff);
  const age = dice('expandTime').between(DAY, 400 * DAY);
  // An update can't be longer ago than the entry itself: an age of 10 days caps a roll of 25 at
  // 10.
  const idle = Math.min(dice('updateTime').between(0, 40 * DAY), age);
  const { chance: isKept } = dice('collectors');
  const { chance: isShown } = dice('shopKeepers');
  // Shopkeepers are later chosen from these collectors, so whoever shows the product has also
  // collected it.
  const collectorIds = [...new Set(staff.filter(() => isKept(0.12)).map(({ id }) => id))];
  return {
    shareRoomId,
    productNo: `G${shareRoomId}`,
    extranetId: `8${shareRoomId}`,
    extranetRoomStatus: dice('offSite').chance(0.1) ? 'DISABLED' : 'ENABLED',
    outlet,
    garden: outlet.garden,
    type: type as ShareRoomType,
    ...offer,
    vmrUnitPrice: platformPrice ?? null,
    record: yesOrNo(dice('record').chance(0.5)),
    incStation: yesOrNo(dice('incStation').chance(0.4)),
    water: dice('water').chance(0.5),
    metro: isAtMetro(outlet.garden),
    keyType: dice('hasKey').chance(0.4) ? dice('keyType').pick(['KEY', 'PASSWORD']) : null,
    saas: dice('saas').chance(0.3),
    imgUrlList: dice('pictures').chance(0.8)
      ? [1, 2, 3].map((count) => ({
          imgUrl: picture(count === 1 ? drawing : 'room', `G${shareRoomId}-${count}`),
          cover: yesOrNo(count === 1),
        }))
      : [],
    expandId: expander.id,
    expandName: expander.name,
    expandTime: atWork(Date.now() - age),
    updateTime: atWork(Date.now() - idle),
    collectorIds,
    shopKeeperIds: collectorIds.filter(() => isShown(0.15)),
  };
}

/**
 * Follows from openProduct. A field added there also shows up in the answers, as productRecord
 * passes on whatever it doesn't take out.
 */
export type Product = ReturnType<typeof openProduct>;
