/*
 * Turns the records of public and entrusted houses into the texts that their rows show.
 * `publicRoomFacts` and `entrustRoomFacts` each return one object for a row, and both choose
 * between two times by the status of the claim. `joined` puts the places together and leaves out
 * missing parts, so incomplete records don't leave stray separators. Nothing here loads or keeps
 * data.
 */
import { formatDate } from '../../../core/time/dates';
import { joined } from '../../../core/tool/texts';
import type { ClaimStatus, EntrustRoomRecord, PublicRoomRecord } from '../../../domain/houses/claimRecords';
import type { HouseLease } from '../../../domain/houses/houses';
import { floorNames, houseName } from '../../../domain/houses/names';
import type { ListedHouse } from '../../../domain/houses/olderLists';

/**
 * Without a time the label is left out as well. A time of 0 counts as missing.
 */
const timeText = (label: string, time: number | null | undefined, pattern = 'yyyy-MM-dd hh:mm') =>
  time ? `${label}：${formatDate(time, pattern)}` : '';

/**
 * Only `UNCLAIMED` shows the follow-up, and by day alone. Without a status the time of the claim
 * is shown.
 */
export function publicRoomFacts(house: PublicRoomRecord, lease: HouseLease, status?: ClaimStatus) {
  const { regionName, businessAreaName, buildingName, floors, price, priceUnitDesc } = house;
  // `??` keeps a price of 0 as "0" and turns a missing one into an empty text.
  return {
    place: joined([joined([regionName, businessAreaName], '-'), buildingName, floorNames(floors)], ' / '),
    amount: String(price ?? ''),
    unit: priceUnitDesc || (lease === 'RENT' ? '元/月' : '万元'),
    time:
      status === 'UNCLAIMED'
        ? timeText('跟进时间', house.followTime, 'yyyy-MM-dd')
        : timeText('认领时间', house.claimTime),
  };
}

/** Tells a house from its neighbours, as in "云澜国际中心-A座-5层". */
export function claimName(house: Partial<ListedHouse & Pick<EntrustRoomRecord, 'floor'>>) {
  // `floors` must stand before `floor`, whose default reads it. The default replaces only
  // undefined: a `floor` of null stays null.
  const { buildingName, floors, floor = floorNames(floors), roomNumber } = house;
  return joined([houseName(house), buildingName, floor, roomNumber], '-');
}

/** Some houses come without the text of their unit. */
function unitOf({ priceUnit, priceUnitDesc, leaseTypeEnum }: EntrustRoomRecord) {
  // A price for the whole house: its own text wins, otherwise the lease decides between "万元" and
  // "元/月".
  if (priceUnit === 'UNIT_SUM') return priceUnitDesc || (leaseTypeEnum === 'SALE' ? '万元' : '元/月');
  // The text of the unit counts only with `UNIT_ONE`. If `priceUnit` is missing, "元/月" is passed
  // over for "元/㎡/月".
  return (priceUnit === 'UNIT_ONE' && priceUnitDesc) || '元/㎡/月';
}

/**
 * `isInHand` compares with false itself, so a house whose `expand` or `timeout` is missing isn't
 * in hand.
 */
export function entrustRoomFacts(house: EntrustRoomRecord, status?: ClaimStatus) {
  const { regionName, businessAreaName, buildingName, floor, roomNumber, priceUnit } = house;
  // `amount` and `unit` both follow `priceUnit` and have to change together. With `UNIT_ONE`, a
  // `unitPrice` of 100 and a `price` of 9000 give "100". A commission of "一个月" becomes "佣金一个月",
  // and a missing one stays as it is, so callers must check it.
  return {
    place: joined([joined([regionName, businessAreaName], '-'), buildingName, floor, roomNumber], ' / '),
    commission: house.commission === '无' ? '无佣金' : house.commission && '佣金' + house.commission,
    amount: String((priceUnit === 'UNIT_ONE' ? house.unitPrice : house.price) ?? ''),
    unit: unitOf(house),
    time:
      status === 'UNCLAIMED'
        ? timeText('委托时间', house.entrustTime)
        : timeText('认领时间', house.claimTime),
    contact: joined(
      [house.claimPerson, house.identityDesc && `(${house.roomContactRelationEnumDesc ?? ''})`],
      ' ',
    ),
    isInHand:
      status === 'CLAIMED' &&
      house.expand === false &&
      house.timeout === false &&
      house.commonStatusEnum === 'ENABLED',
  };
}
