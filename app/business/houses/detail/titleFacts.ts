import { bfcPrice, isSome } from '../../../core/tool/numbers';
import { joined } from '../../../core/tool/texts';
import { firstName } from '../../../domain/houses/names';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { isClosed, isInAudit, isInVerification } from '../../../domain/houses/roomStates';
import type { PersonRecord } from '../../../domain/persons/persons';

/** Short tags. 委 and 独 can come twice, for an entrustment and for a sales contract. */
export function titleTags(
  house: RoomRecord,
  { verifySwitch }: Partial<PersonRecord>,
  noteCount: number | undefined,
) {
  const { exclusiveEntrust, havingCommittee, exclusiveCommittee } = house;
  const tags: [text: string, holds: unknown][] = [
    ['优选好房', house.goodRoom],
    ['商住', house.actualUseEnum === 'LIVINGBUILDING'],
    ['审', !verifySwitch && isInAudit(house)],
    ['验', verifySwitch && isInVerification(house)],
    ['代', house.primaryAgent],
    ['委', house.entrustOperatorId && !exclusiveEntrust],
    ['钥', house.keyRemark],
    ['笔', isSome(noteCount)],
    ['独', exclusiveEntrust],
    ['独', exclusiveCommittee],
    ['委', havingCommittee && !exclusiveCommittee],
  ];
  return tags.filter(([, holds]) => holds).map(([text]) => text);
}

/** As in "[写字楼-出租]云澜国际中心 A座". A house that is off the market shows how it left. */
export function titleOf(house: RoomRecord) {
  const state = isClosed(house) ? house.roomProcessStatusEnumDesc : house.leaseTypeEnumDesc;
  const kind = joined([house.actualUseEnumDesc, state], '-');
  return (kind && `[${kind}]`) + joined([firstName(house.gardenName), house.buildingName], ' ');
}

/** The total, the unit price and the area. */
export function figuresOf({ leaseTypeEnum, roomRentInfoModel: terms, coveredArea }: RoomRecord) {
  const isRent = leaseTypeEnum === 'RENT';
  return [
    {
      caption: '总价',
      value: (isRent ? bfcPrice(terms?.price, true) : terms?.price) || '0',
      unit: isRent ? '万元/月' : '万元',
    },
    { caption: '单价', value: terms?.unitPrice || '0', unit: isRent ? '元/㎡·月' : '元/㎡' },
    { caption: '面积', value: coveredArea || '0', unit: '㎡' },
  ];
}

/** The line below the name in the bar. */
export function summaryOf(house: RoomRecord) {
  if (!house.roomRentInfoModel) return '';
  const [price, , area] = figuresOf(house);
  const blank = house.leaseTypeEnum === 'RENT' ? ' ' : '';
  return [price, area].map(({ value, unit }) => value + blank + unit).join('  ');
}
