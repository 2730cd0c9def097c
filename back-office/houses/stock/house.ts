import type { Person } from '../../account/persons.ts';
import type { Dice } from '../../dice.ts';
import type { Garden, Tower } from '../../geography/gardens.ts';
import { picture } from '../../pictures/address.ts';
import { type Labelled, valuesOf } from '../labels.ts';
import { type Lease, placeIn, priceOf } from './measures.ts';
import { ownerOf, rolesIn } from './roles.ts';

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

type Site = { lease: Lease; status: string; garden: Garden; tower: Tower };

/** How often a house has each of these. */
const odds = {
  record: 0.5,
  water: 0.5,
  elevator: 0.4,
  goodRoom: 0.15,
  primaryAgent: 0.5,
  hasVideo: 0.3,
  transferShop: 0.3,
  flame: 0.4,
  upWater: 0.6,
  downWater: 0.6,
  naturalGas: 0.3,
  outArea: 0.3,
  high380V: 0.3,
  evidence: 0.5,
  division: 0.5,
};

type Trait = keyof typeof odds;
const traitNames = Object.keys(odds) as Trait[];

function traitsOf(dice: Dice) {
  const traits = {} as Record<Trait, boolean>;
  for (const name of traitNames) traits[name] = dice.chance(odds[name]);
  return traits;
}

const remarks = [
  '业主诚意出手，价格可谈，随时看房。',
  '采光好，临主干道，适合展示形象。',
  '带家具，拎包入驻，可注册公司。',
  '格局方正，得房率高，停车方便。',
  '需提前一天预约看房，钥匙在前台。',
];

const liveStates = [
  'PUT_AWAY',
  'PUT_AWAY',
  'PUT_AWAY',
  'TO_MAINTAIN',
  'DELAY_MAINTAIN',
  'TO_AUDIT',
  'TO_CHECK',
];

/** Some houses came in today, some this month, most long ago. */
function ageOf(dice: Dice) {
  if (dice.chance(0.12)) return dice.between(1, 20) * HOUR;
  return dice.between(1, dice.chance(0.25) ? 13 : 500) * DAY + dice.between(0, 23) * HOUR;
}

/** One house as the office knows it. What lists and details show of it is worked out from this. */
export function openHouse(
  dice: Dice,
  roomId: string,
  { lease, status, garden, tower }: Site,
  staff: Person[],
) {
  const any = (field: Labelled) => dice.pick(valuesOf[field]);
  const use = tower.actualUse;
  const onMarket = status === lease;
  const platform = dice.chance(0.3);
  const roles = rolesIn(dice, staff, lease, onMarket && platform && dice.chance(0.6));
  const wasClaimed = onMarket && !platform && dice.chance(0.3);
  const place = placeIn(dice, tower);
  const age = ageOf(dice);
  const followTime = Date.now() - Math.floor(age * dice.between(0, 90) * 0.01);
  const roomNo = `${lease === 'RENT' ? 'Z' : 'S'}${use[0]}${roomId}`;
  return {
    roomId,
    roomNo,
    extranetId: `9${roomId}`,
    leaseTypeEnum: lease,
    actualUseEnum: use,
    garden,
    tower,
    ...place,
    ...priceOf(dice, lease, tower, garden, place.coveredArea),
    ...traitsOf(dice),
    ...roles,
    ...ownerOf(dice, lease),
    roomStatusEnum: status,
    roomProcessStatusEnum: onMarket
      ? dice.pick(liveStates)
      : status === 'INVALID_DATA'
        ? 'INVALID_ROOM'
        : status,
    roomPropertyEnum: platform ? 'COMPANY' : 'PERSONAL',
    propertyRightStatusEnum: any('propertyRightStatusEnum'),
    hasLease: lease === 'SALE' ? any('hasLease') : '',
    directRent: lease === 'RENT' && dice.chance(0.4),
    metro: garden.metroStationIds.length > 0 && dice.chance(0.6),
    roomDecorationEnum: any('roomDecorationEnum'),
    roomDirectionEnum: any('roomDirectionEnum'),
    roomStructureEnum: dice.chance(0.2) ? 'DOUBLE' : 'FLAT_BED',
    officePattern: dice.between(0, 5),
    openPattern: dice.between(0, 2),
    shopTypeEnum: use === 'SHOP' ? any('shopTypeEnum') : '',
    shopDetailTypeEnum: use === 'SHOP' ? any('shopDetailTypeEnum') : '',
    shopIndustryTypeEnum: use === 'SHOP' ? [any('shopIndustryTypeEnum')] : [],
    factoryUseTypeEnum: use === 'FACTORY' ? any('factoryUseTypeEnum') : '',
    factoryTypeEnum: use === 'FACTORY' ? any('factoryTypeEnum') : '',
    keyTypeEnum: roles.keyOperatorId && any('keyTypeEnum'),
    exclusiveEntrust: !!roles.entrustOperatorId && dice.chance(0.4),
    exclusiveCommittee: !!roles.committeeOperatorId && dice.chance(0.4),
    toVerify: onMarket && dice.chance(0.1),
    imgUrl: roles.appointOperatorId || dice.chance(0.3) ? picture('room', roomNo) : '',
    hasPlaneImg: Number(tower.id) % 3 > 0,
    hasGardenVideo: Number(garden.gardenId) % 2 > 0,
    expandTime: Date.now() - age,
    followTime,
    invalidTime: onMarket ? null : followTime,
    remark: dice.pick(remarks),
    claimantId: wasClaimed ? roles.expandId : '',
    claimTime: wasClaimed ? Date.now() - age : null,
  };
}

export type House = ReturnType<typeof openHouse>;
