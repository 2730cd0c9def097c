/*
 * Checks that the records of a newly opened office do not contradict each other. Each case returns
 * a text for every record that breaks its rule, and the assertion at the end expects an empty
 * list, so a failure shows which records are wrong.
 */
import { complaintToRead } from './complaints/whose.ts';
import { customerToRead } from './customers/whose.ts';
import { measuresOf } from './gardens/facts.ts';
import type { House } from './houses/stock/house.ts';
import { areaOnFloor } from './houses/stock/measures.ts';
import { houseToRead } from './houses/whose.ts';
import { openOffice } from './office.ts';

/**
 * Shared by all cases, so a case must not change it.
 */
const office = openOffice();
const houses = office.houses.list;

/** What both listings of a house tell. */
const lasting = ({ particulars, ...house }: House) => [
  house.tower,
  house.floors,
  house.roomNumber,
  house.coveredArea,
  house.companyName,
  house.roomDecorationEnum,
  particulars.insideArea,
  particulars.propertyFee,
];

/** What several records tell is true in all of them. Each case names the records that contradict others. */
it.each<[string, () => string[]]>([
  [
    'A house fits into its tower',
    () => {
      const isTooLarge = (house: House) => areaOnFloor(house) > measuresOf(house.tower).maxStandardArea;
      return houses.filter(isTooLarge).map(({ roomNo }) => roomNo);
    },
  ],
  [
    'A house is the same to let and for sale',
    () => {
      const told = new Map(houses.map((house) => [house.roomId, JSON.stringify(lasting(house))]));
      // A twinId that leads to no house gives undefined here, which differs from any text, so that
      // house is reported as well.
      return houses
        .filter(({ roomId, twinId }) => twinId && told.get(twinId) !== told.get(roomId))
        .map(({ roomNo }) => roomNo);
    },
  ],
  [
    'A house is photographed, entrusted and written about while it is on the market',
    () => {
      // Moments that are not set are skipped. Without an invalidTime the limit is now, so a moment
      // in the future counts as late.
      const isLate = ({ expandTime, invalidTime, ...house }: House) =>
        [house.surveyedAt, house.entrustTime, house.committeeTime, house.followTime].some(
          (moment) => moment && (moment < expandTime || moment > (invalidTime ?? Date.now())),
        );
      return houses.filter(isLate).map(({ roomNo }) => roomNo);
    },
  ],
  [
    'A notification comes after what it is about, to somebody who may open that',
    () =>
      office.workbench.notifications.flatMap(({ personId, relateInfo, createTime, content }) => {
        // Asks as the receiver, so a record that he may not open makes the case fail by a thrown
        // refusal.
        const ask = { office, person: office.account.persons.find(({ id }) => id === personId)! };
        const { roomId, orderId, complaintId } = JSON.parse(relateInfo ?? '{}');
        const since = roomId
          ? houseToRead(ask, roomId).expandTime
          : orderId
            ? customerToRead(ask, orderId).createTime
            : complaintId && complaintToRead(ask, complaintId).createTime;
        // Without any id `since` is undefined and the comparison false. The empty list vanishes in
        // flatMap.
        return createTime < since ? content : [];
      }),
  ],
  [
    'A customer has rented what he had seen, and nobody else has it',
    () => {
      const { leases } = office.customers;
      const hadSeen = ({ orderId, roomId, signedAt }: (typeof leases)[number]) =>
        office.viewings.list.some(
          (viewing) =>
            viewing.orderId === orderId && viewing.roomIds.includes(roomId) && viewing.time < signedAt,
        );
      // Compares the objects themselves, so two leases with equal contents still count as a double
      // letting.
      const isFree = (lease: (typeof leases)[number]) =>
        !leases.some((other) => other !== lease && other.roomId === lease.roomId);
      return leases.filter((lease) => !hadSeen(lease) || !isFree(lease)).map(({ contractId }) => contractId);
    },
  ],
])('%s', (_agreement, contradictions) => {
  expect(contradictions()).toEqual([]);
});
