import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import type { RoomSurveyStatus } from '../../../app/domain/houses/roomRecord.ts';
import { hasNotes, isSublet } from '../../../app/domain/houses/roomStates.ts';
import type { VerifyStatus } from '../../../app/domain/houses/verification.ts';
import type { Person } from '../../account/persons.ts';
import { atWork, DAY, HOUR, MINUTE } from '../../calendar.ts';
import { type Garden, isAtMetro } from '../../geography/gardens.ts';
import { type Dice, diceOf, type FieldDice } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';
import { type Labelled, type labels, valuesOf } from '../labels.ts';
import { applicationFor } from './application.ts';
import { contactsOf } from './contacts.ts';
import { committeeOf, entrustOf } from './contracts.ts';
import { placeIn, priceOf } from './measures.ts';
import { particularsOf } from './particulars.ts';
import { asPhotographed, notSurveyed } from './photos.ts';
import { hasLeft, ownerOf, rolesIn } from './roles.ts';
import type { HouseTower } from './sites.ts';
import { traitsOf } from './traits.ts';

export type HouseState = keyof (typeof labels)['roomStatusEnum'];

type Site = { lease: HouseLease; status: HouseState; garden: Garden; tower: HouseTower };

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

function surveyOf(dice: FieldDice, surveyor: string): RoomSurveyStatus {
  if (!surveyor) return 'TO_SURVEY';
  return dice('surveyStatus').pick<RoomSurveyStatus>([
    'END_SURVEY',
    'END_SURVEY',
    'END_SURVEY',
    'AUDIT_REJECT',
    'TO_AUDIT',
  ]);
}

/** An office has at least one room. */
function patternOf(dice: FieldDice): Record<'officePattern' | 'openPattern', number | null> {
  const officePattern = dice('officePattern').between(0, 5);
  const openPattern = dice('openPattern').between(0, 2);
  return { officePattern, openPattern: officePattern || openPattern ? openPattern : 1 };
}

/** Where the key is, or the code of the door. */
const keyRemarkOf = (type: string, { between }: Dice) =>
  ({ KEY: `DCFB${between(100, 999)}，大堂前台领取`, PASSWORD: `${between(1000, 9999)}#` })[type] ?? '';

/** Trades that suit the shop: mostly one, for some shops more. */
function industriesOf(dice: FieldDice): readonly string[] {
  const first = dice('shopIndustryTypeEnum').pick(valuesOf.shopIndustryTypeEnum);
  const more = valuesOf.shopIndustryTypeEnum.slice(0, dice('industries').pick([0, 0, 3]));
  return [...new Set<string>([first, ...more])];
}

/** What filters read of the details of shops and factories. */
const noUseDetails = {
  flame: false,
  upWater: false,
  downWater: false,
  naturalGas: false,
  outArea: false,
  high380V: false,
  transferShop: false,
  division: false,
  shopTypeEnum: '',
  shopDetailTypeEnum: '',
  shopIndustryTypeEnum: [],
  factoryUseTypeEnum: '',
  factoryTypeEnum: '',
} as const;

/** How long ago the house came in: some today, some this month, most long ago. */
function ageOf({ chance, between }: Dice) {
  if (chance(0.12)) return between(1, 20) * HOUR;
  return between(1, chance(0.25) ? 13 : 500) * DAY + between(0, 23) * HOUR;
}

/** The office's record of a house. Lists and details show what `listRecord` and `roomRecord` make of it. */
export function openHouse(roomId: string, site: Site, staff: Person[]) {
  const { lease, status, garden, tower } = site;
  const dice = diceOf(roomId);
  const any = <Field extends Labelled>(field: Field) => dice(field).pick(valuesOf[field]);
  const use = tower.actualUse;
  const onMarket = status === lease;
  const platform = dice('platform').chance(0.3);
  const roles = rolesIn(dice, staff, site, onMarket && platform && dice('abandoned').chance(0.6));
  const wasClaimed = onMarket && !platform && dice('claimed').chance(0.3);
  const place = placeIn(dice, tower);
  const age = ageOf(dice('age'));
  const cameIn = Date.now() - age;
  const followTime = Date.now() - Math.floor(age * dice('followTime').between(0, 90) * 0.01);
  const price = priceOf(dice, lease, tower, garden, place.coveredArea);
  const keyTypeEnum = roles.keyOperatorId && any('keyTypeEnum');
  const exclusiveEntrust = !!roles.entrustOperatorId && dice('exclusiveEntrust').chance(0.4);
  const exclusiveCommittee = !!roles.committeeOperatorId && dice('exclusiveCommittee').chance(0.4);
  const roomNo = `${lease === 'RENT' ? 'Z' : 'S'}${use[0]}${roomId}`;
  const imgUrl = roles.appointOperatorId || dice('imgUrl').chance(0.6) ? picture('room', roomNo) : '';
  const looks = {
    actualUseEnum: use,
    roomDecorationEnum: any('roomDecorationEnum'),
    roomDirectionEnum: any('roomDirectionEnum'),
  };
  const committee = committeeOf(
    { roomId, roomNo },
    dice,
    roles.committeeOperatorId,
    price.price,
    exclusiveCommittee,
  );
  // A registered contract counts as proof that the house exists.
  const isProved = committee?.saleCommitteeAuditTypeEnum === 'PASS';
  const owner = ownerOf(dice, lease);
  const particulars = particularsOf(dice, use, place.coveredArea);
  const hasNoUseDetails =
    (use === 'SHOP' && !particulars.roomShopModel) || (use === 'FACTORY' && !particulars.roomFactoryModel);
  const toVerify = onMarket && !isProved && dice('toVerify').chance(0.1);
  return {
    roomId,
    roomNo,
    extranetId: `9${roomId}`,
    leaseTypeEnum: lease,
    garden,
    tower,
    ...place,
    ...price,
    ...traitsOf(dice),
    ...roles,
    noteAuthorIds: hasNotes({ actualUseEnum: use, roomStatusEnum: status }) ? roles.noteAuthorIds : [],
    ...owner,
    roomStatusEnum: status,
    roomProcessStatusEnum: onMarket
      ? dice('liveState').pick(liveStates)
      : status === 'INVALID_DATA'
        ? 'INVALID_ROOM'
        : status,
    roomPropertyEnum: platform ? 'COMPANY' : 'PERSONAL',
    propertyRightStatusEnum: any('propertyRightStatusEnum'),
    hasLease: lease === 'SALE' ? any('hasLease') : '',
    directRent: lease === 'RENT' && !isSublet(owner),
    metro: isAtMetro(garden),
    ...(imgUrl ? asPhotographed(looks) : looks),
    roomStructureEnum: dice('roomStructureEnum').chance(0.2) ? 'DOUBLE' : 'FLAT_BED',
    ...patternOf(dice),
    shopTypeEnum: use === 'SHOP' ? any('shopTypeEnum') : '',
    shopDetailTypeEnum: use === 'SHOP' ? any('shopDetailTypeEnum') : '',
    shopIndustryTypeEnum: use === 'SHOP' ? industriesOf(dice) : [],
    factoryUseTypeEnum: use === 'FACTORY' ? any('factoryUseTypeEnum') : '',
    factoryTypeEnum: use === 'FACTORY' ? any('factoryTypeEnum') : '',
    ...(hasNoUseDetails && noUseDetails),
    keyTypeEnum,
    keyRemark: keyRemarkOf(keyTypeEnum, dice('keyRemark')),
    exclusiveEntrust,
    exclusiveCommittee,
    verifyStatusEnum: (toVerify ? 'TO_VERIFY' : '') as VerifyStatus | '',
    verifyTime: toVerify ? Date.now() + dice('verifyTime').between(1, 2800) * MINUTE : null,
    imgUrl,
    ...notSurveyed,
    hasPlaneImg: Number(tower.id) % 3 > 0,
    hasGardenVideo: Number(garden.gardenId) % 2 > 0,
    /** `expandTime` before it was moved into working hours. What follows from it is counted from here. */
    cameIn,
    expandTime: atWork(cameIn),
    followTime,
    invalidTime: onMarket ? null : followTime,
    remark: dice('remark').pick(remarks),
    roomSurveyStatusEnum: surveyOf(dice, roles.appointOperatorId),
    application:
      onMarket && roles.expandId && !hasLeft(roles.expandId) && Number(roomId) % 17 === 0
        ? applicationFor(roomId, followTime)
        : null,
    contacts: contactsOf(roomId, dice),
    entrust: entrustOf({ roomId, roomNo }, dice, roles.entrustOperatorId, price.price, exclusiveEntrust),
    committee,
    /** An entrustment came from outside the company, and the broker still has to confirm it. */
    awaitsEntrust:
      onMarket &&
      !!roles.entrustOperatorId &&
      garden.cityCode !== 'SHENZHEN' &&
      dice('awaitsEntrust').chance(0.06),
    isOnSite: dice('isOnSite').chance(0.92),
    /** The id of the same house on the other side of the market, if it is both to let and for sale. */
    twinId: '',
    particulars,
    claimantId: wasClaimed ? roles.expandId : '',
    claimTime: wasClaimed ? atWork(cameIn) : null,
  };
}

export type House = ReturnType<typeof openHouse>;
