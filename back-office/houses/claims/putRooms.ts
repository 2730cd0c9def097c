/*
 * Invents the rooms that owners have entrusted to the platform. openPutRooms makes the whole
 * stock, calling openPutRoom once per index. The index gives the id, the dice made from that id
 * choose the place, price and owner, and the index also settles which rooms lack a phone and what
 * became of the claimed ones.
 */
import type { EntrustRoomRecord } from '../../../app/domain/houses/claimRecords.ts';
import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import type { Person } from '../../account/persons.ts';
import { atWork, DAY, HOUR } from '../../calendar.ts';
import { diceOf } from '../../invention/dice.ts';
import { strangersName } from '../../invention/names.ts';
import { inventedPhone } from '../../invention/phones.ts';
import { type Labelled, valuesOf } from '../labels.ts';
import { placeIn, priceOf } from '../stock/measures.ts';
import { sites } from '../stock/sites.ts';

/** Houses to let, houses for sale, and those that owners entrusted to the platform. */
export type Pool = 'RENT' | 'SALE' | 'ENTRUST';

/** What became of claimed houses, in turn: nothing yet (four times), given up, forgotten. */
const outcomes: Partial<Pick<EntrustRoomRecord, 'timeout' | 'commonStatusEnum'>>[] = [
  {},
  {},
  {},
  {},
  { commonStatusEnum: 'DISABLED' },
  { timeout: true },
];

const commissions: Record<HouseLease, string[]> = {
  RENT: ['无', '一个月租金', '半个月租金'],
  SALE: ['无', '成交价1%', '成交价1.5%'],
};

function openPutRoom(index: number, claimant?: Person) {
  const roomId = String(500_001 + index);
  const dice = diceOf(roomId);
  const { garden, tower } = dice('site').pick(sites);
  const any = <Field extends Labelled>(field: Field) => dice(field).pick(valuesOf[field]);
  const lease: HouseLease = dice('lease').chance(0.7) ? 'RENT' : 'SALE';
  const place = placeIn(dice, tower);
  const { price, unitPrice } = priceOf(dice, lease, tower, garden, place.coveredArea);
  // Only rooms to let can be priced by area. One for sale keeps UNIT_SUM, with 万元 as its unit.
  const byArea = lease === 'RENT' && dice('priceUnit').chance(0.4);
  // At least a day ago, while a claim is drawn at most 20 hours after this, so the drawn claim
  // time isn't in the future.
  const entrusted = Date.now() - dice('entrustTime').between(DAY, 20 * DAY);
  // The outcome is spread last, to override timeout and commonStatusEnum: index 4 is given up,
  // index 5 has timed out, index 6 starts the round again. Without a claimant the spread adds
  // nothing, claimantId is '' and claimTime is null, which the claim lists rely on.
  return {
    roomId,
    roomNo: `W${roomId}`,
    leaseTypeEnum: lease,
    actualUseEnum: tower.actualUse,
    garden,
    buildingId: tower.id,
    buildingName: tower.name,
    floor: place.floors[0].name,
    roomNumber: place.roomNumber,
    coveredArea: place.coveredArea,
    price,
    unitPrice,
    priceUnit: byArea ? 'UNIT_ONE' : 'UNIT_SUM',
    priceUnitDesc: byArea ? '元/㎡/月' : lease === 'RENT' ? '元/月' : '万元',
    commission: dice('commission').pick(commissions[lease]),
    entrustTime: atWork(entrusted),
    claimPerson: strangersName(dice('owner')),
    identityDesc: '业主方',
    roomContactRelationEnum: any('roomContactRelationEnum'),
    phone: index % 8 === 7 ? '' : inventedPhone(dice('phone')),
    expand: false,
    timeout: false,
    commonStatusEnum: 'ENABLED' as EntrustRoomRecord['commonStatusEnum'],
    claimantId: claimant?.id ?? '',
    claimTime: claimant ? atWork(entrusted + dice('claimTime').between(HOUR, 20 * HOUR)) : null,
    ...(claimant && outcomes[index % outcomes.length]),
  };
}

/**
 * Derived from the function, so a field added there is part of the type at once. The cast on
 * commonStatusEnum keeps that field to its union, where a bare 'ENABLED' would widen to string.
 */
export type PutRoom = ReturnType<typeof openPutRoom>;

/** Houses that owners entrusted to the platform. The first broker has claimed some of them. */
export function openPutRooms(first: Person) {
  // Ids run from 500001 to 500075. The first 30 rooms are claimed, five rounds of the six
  // outcomes: 20 with nothing yet, 5 given up and 5 timed out. The other 45 are free.
  return Array.from({ length: 75 }, (_, index) => openPutRoom(index, index < 30 ? first : undefined));
}
