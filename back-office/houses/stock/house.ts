/*
 * Builds the complete record of one house from its listing, the staff and, if already found, its
 * place. Control runs from facts to what follows from them: market state and roles first, then
 * times, premises and price, then the contracts, and last the record that joins them. Two sets of
 * dice feed it, one for the listing and one for the house behind it. Much of the order is fixed,
 * because roles decide which contracts, keys and photos exist, and times limit when they came
 * about.
 */
import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import type { RoomSurveyStatus } from '../../../app/domain/houses/roomRecord.ts';
import { hasNotes, isSublet } from '../../../app/domain/houses/roomStates.ts';
import type { VerifyStatus } from '../../../app/domain/houses/verification.ts';
import type { Person } from '../../account/persons.ts';
import { MINUTE, momentBetween } from '../../calendar.ts';
import type { Garden } from '../../geography/gardens.ts';
import { type Dice, diceOf, type FieldDice } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';
import { type labels, valuesOf } from '../labels.ts';
import { applicationFor } from './application.ts';
import { contactsOf } from './contacts.ts';
import { committeeOf, entrustOf } from './contracts.ts';
import { type Place, placeIn, priceOf } from './measures.ts';
import { momentsOf } from './moments.ts';
import { termsFor } from './particulars.ts';
import { asPhotographed, notSurveyed } from './photos.ts';
import { premisesOf } from './premises.ts';
import { remarkOn } from './remarks.ts';
import { hasLeft, rolesIn } from './roles.ts';
import type { HouseTower } from './sites.ts';
import { listingTraits } from './traits.ts';
import { sharedId } from './twins.ts';

/**
 * Taken from the labels, so a state has to get its label there before a house can have it.
 */
export type HouseState = keyof (typeof labels)['roomStatusEnum'];

export type Listing = {
  roomId: string;
  lease: HouseLease;
  status: HouseState;
  garden: Garden;
  tower: HouseTower;
  /** The id of the same house on the other side of the market, if it is both to let and for sale. */
  twinId: string;
};

/**
 * Repeats are weights: three in seven houses are put away, each other state gets one in seven.
 */
const liveStates = [
  'PUT_AWAY',
  'PUT_AWAY',
  'PUT_AWAY',
  'TO_MAINTAIN',
  'DELAY_MAINTAIN',
  'TO_AUDIT',
  'TO_CHECK',
];

/** What became of its first photos. */
export function firstSurveyOf(dice: FieldDice, surveyor: string): RoomSurveyStatus {
  // Without a surveyor nobody can have handed in photos, so the states below are out of the
  // question.
  if (!surveyor) return 'TO_SURVEY';
  return dice('surveyStatus').pick<RoomSurveyStatus>([
    'END_SURVEY',
    'END_SURVEY',
    'END_SURVEY',
    'AUDIT_REJECT',
    'TO_AUDIT',
  ]);
}

/** Where the key is, or the code of the door. */
const keyRemarkOf = (type: string, { between }: Dice) =>
  ({ KEY: `DCFB${between(100, 999)}，大堂前台领取`, PASSWORD: `${between(1000, 9999)}#` })[type] ?? '';

/** The office's record of a house. Lists and details show what `listRecord` and `roomRecord` make of it. */
export function openHouse(listing: Listing, staff: Person[], known?: Place) {
  const { roomId, lease, status, garden, tower, twinId } = listing;
  const dice = diceOf(roomId);
  // `dice` is seeded with the listing's own id, this with the id shared by twins. Whatever belongs
  // to the house itself, such as its size, rent, key and contacts, has to be drawn here, or the
  // two listings of a twin would contradict each other.
  const ofHouse = diceOf(sharedId(listing));
  const use = tower.actualUse;
  // State and lease use the same words on the market: a RENT listing in state RENT is on offer,
  // one in state PUBLIC is not.
  const onMarket = status === lease;
  const platform = dice('platform').chance(0.3);
  // Only company houses without a twin can be abandoned. It has to be known before the roles are
  // given out.
  const isAbandoned = onMarket && platform && !twinId && dice('abandoned').chance(0.6);
  const roles = rolesIn(dice, ofHouse, staff, listing, isAbandoned);
  // Company houses are left out, so no house is both claimed and abandoned. The claimant is the
  // broker who has the `expandId` role.
  const wasClaimed = onMarket && !platform && dice('claimed').chance(0.3);
  const progress = dice('liveState').pick(liveStates);
  // On the market the progress sets how long the house has been idle, off the market the state
  // does. So TO_MAINTAIN means 15 to 30 days without upkeep.
  const moments = momentsOf(roomId, onMarket ? progress : status, onMarket);
  // Without a known place, one is drawn with the shared dice, and nothing checks whether another
  // house has it.
  const premises = premisesOf(ofHouse, listing, known ?? placeIn(ofHouse, tower));
  // Both sides of a twin draw the same rent factor. At a rent of 100 元 for each ㎡, 200 ㎡ cost
  // 20,000 元 a month, or 600 万元 to buy.
  const price = priceOf(ofHouse, lease, tower, garden, premises.coveredArea);
  // If nobody holds a key, the empty id itself becomes the type. Then the remark is empty too and
  // `keyTime` is `null`.
  const keyTypeEnum = roles.keyOperatorId && ofHouse('keyTypeEnum').pick(valuesOf.keyTypeEnum);
  const exclusiveEntrust = !!roles.entrustOperatorId && dice('exclusiveEntrust').chance(0.4);
  const exclusiveCommittee = !!roles.committeeOperatorId && dice('exclusiveCommittee').chance(0.4);
  // Lease and use give the two letters: an office to let with the id 100001 becomes ZB100001, a
  // factory for sale with that id SF100001.
  const roomNo = `${lease === 'RENT' ? 'Z' : 'S'}${use[0]}${roomId}`;
  // A house with a surveyor always has a picture, any other in about 60% of cases.
  const imgUrl = roles.appointOperatorId || ofHouse('imgUrl').chance(0.6) ? picture('room', roomNo) : '';
  const { roomPropertyRightTypeEnum } = premises;
  // The moments bring in `expandTime` and `invalidTime`, which keep both contracts within the
  // house's time on the market.
  const site = { roomId, roomNo, roomPropertyRightTypeEnum, price: price.price, ...moments };
  // Drawn ahead of the record, because its audit state decides whether the house may still need
  // verifying.
  const registered = committeeOf(site, dice, roles.committeeOperatorId, exclusiveCommittee);
  // A registered contract counts as proof that the house exists.
  const isProved = registered.committee?.saleCommitteeAuditTypeEnum === 'PASS';
  const toVerify = onMarket && !isProved && dice('toVerify').chance(0.1);
  // A house that is also to let counts as free, like a vacant shop. For sales this settles
  // `hasLease` without a draw.
  const isFree = !!twinId || premises.particulars.roomShopModel?.managementStatusEnum === 'VACANT';
  const isMortgaged = premises.propertyRightStatusEnum === 'HYPOTHECATE';
  // Later entries replace earlier ones of the same name. So the photographed values have to follow
  // `premises`, `noteAuthorIds` has to follow `roles`, and `particulars`, which adds the terms,
  // has to come after both.
  return {
    roomId,
    roomNo,
    extranetId: `9${roomId}`,
    leaseTypeEnum: lease,
    ...premises,
    ...(imgUrl && asPhotographed(premises)),
    ...price,
    ...listingTraits(dice),
    evidence: !isMortgaged,
    // Only leases can be registered.
    record: lease === 'RENT' && dice('record').chance(0.5),
    ...roles,
    noteAuthorIds: hasNotes({ actualUseEnum: use, roomStatusEnum: status }) ? roles.noteAuthorIds : [],
    roomStatusEnum: status,
    roomProcessStatusEnum: onMarket ? progress : status === 'INVALID_DATA' ? 'INVALID_ROOM' : status,
    roomPropertyEnum: platform ? 'COMPANY' : 'PERSONAL',
    hasLease: lease === 'SALE' ? (isFree ? 'NO_LEASE' : dice('hasLease').pick(valuesOf.hasLease)) : '',
    directRent: lease === 'RENT' && !isSublet(premises),
    keyTypeEnum,
    keyRemark: keyRemarkOf(keyTypeEnum, ofHouse('keyRemark')),
    /** When a broker brought the first key. */
    keyTime: keyTypeEnum ? momentBetween(dice('keyTime'), moments.expandTime, moments.followTime) : null,
    exclusiveEntrust,
    exclusiveCommittee,
    verifyStatusEnum: (toVerify ? 'TO_VERIFY' : '') as VerifyStatus | '',
    verifyTime: toVerify ? Date.now() + dice('verifyTime').between(1, 2800) * MINUTE : null,
    imgUrl,
    ...notSurveyed,
    hasPlaneImg: Number(tower.id) % 3 > 0,
    hasGardenVideo: Number(garden.gardenId) % 2 > 0,
    ...moments,
    remark: remarkOn(dice, use, lease),
    roomSurveyStatusEnum: firstSurveyOf(dice, roles.appointOperatorId),
    application:
      onMarket && roles.expandId && !hasLeft(roles.expandId) && Number(roomId) % 17 === 0
        ? applicationFor(
            listing,
            dice,
            staff.filter(({ id }) => id !== roles.expandId),
            moments.cameIn,
          )
        : null,
    contacts: contactsOf(roomId, ofHouse, roomPropertyRightTypeEnum === 'PERSONAL'),
    ...entrustOf(site, dice, roles.entrustOperatorId, exclusiveEntrust),
    ...registered,
    /** An entrustment came from outside the company, and the broker still has to confirm it. */
    awaitsEntrust:
      onMarket &&
      !!roles.entrustOperatorId &&
      garden.cityCode !== 'SHENZHEN' &&
      dice('awaitsEntrust').chance(0.06),
    isOnSite: dice('isOnSite').chance(0.92),
    twinId,
    particulars: {
      ...premises.particulars,
      ...(premises.particulars.usageRate && termsFor(dice, listing, price.price, isMortgaged)),
    },
    claimantId: wasClaimed ? roles.expandId : '',
    claimTime: wasClaimed ? moments.expandTime : null,
  };
}

export type House = ReturnType<typeof openHouse>;
