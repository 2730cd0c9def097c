/*
 * Invents the two contracts that a house can have, its entrustment and its registered committee
 * contract, each returned with the moment when it was handed in. Both work in the same order: the
 * state is drawn first, then a filing time that suits this state and the house's time on the
 * market, and the term is counted from that. The pictures of the papers are made from the ids and
 * numbers of the house and its owner.
 */
import type {
  CommitteeAuditReason,
  CommitteeImage,
  EntrustImage,
  EntrustImageType,
  OwnerPapers,
  RoomEntrustRecord,
  SaleCommitteeRecord,
} from '../../../app/domain/contracts/saleContracts.ts';
import type { RoomPropertyRightType } from '../../../app/domain/houses/houses.ts';
import { atWork, DAY, midnightInChina, minuteOf, momentBetween } from '../../calendar.ts';
import type { Dice, FieldDice } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';
import { practiceContract } from '../../pictures/recordings.ts';

/** The house of a contract, as far as it tells what stands there. */
type Site = {
  roomId: string;
  roomNo: string;
  roomPropertyRightTypeEnum: RoomPropertyRightType;
  price: number;
  expandTime: number;
  invalidTime: number | null;
};

/** When a contract over so many days was handed in: it still runs, or did so when the house left the market. */
function filedIn({ expandTime, invalidTime }: Site, dice: Dice, days: number) {
  // A house on the market has no `invalidTime`, so its window ends at the present. The window
  // opens `days` earlier, but not before the house came in: with 170 days, a house that came in 50
  // days ago gets a contract from those 50 days.
  const end = invalidTime ?? atWork(Date.now());
  return momentBetween(dice, Math.max(expandTime, end - days * DAY), end);
}

/**
 * Terms start at midnight in China on the day of filing. Only the date is kept, so contracts filed
 * at 9:00 and at 14:30 start at the same moment.
 */
const startOf = (filed: number) => midnightInChina(minuteOf(filed).slice(0, 10));

/** The office decides within days. */
const AUDIT = 8;

/**
 * Any paper may be absent or `null`, so a record that is only partly filled in can be passed as it
 * is.
 */
type OwnersPapers = { [Paper in keyof OwnerPapers]?: OwnerPapers[Paper] | null };

/** Files of the contract. Exclusive ones need more of them. */
export function entrustImagesOf(
  { roomId, ...papers }: OwnersPapers & Pick<Site, 'roomId'>,
  isExclusive: boolean,
): EntrustImage[] {
  // An owner has one kind of certificate number or the other. With neither, the sheets just show
  // no number.
  const certificate = papers.roomPropertyNumber ?? papers.realEstateNumber ?? '';
  // The order of these keys matters: an ordinary contract gets the first three, an exclusive one
  // all seven. A new kind placed among the first three would push one of them out of the ordinary
  // contracts.
  const sheets: Record<EntrustImageType, string> = {
    PROPERTY: `房产证 ${certificate}`,
    POWER_OF_ATTORNEY: `委托书 WT${roomId}`,
    IDCARD: papers.businessLicense
      ? `营业执照 ${papers.businessLicense}`
      : `身份证 ${papers.ownersCardId ?? ''}`,
    PROPERTY_OTHER: `共有权证 ${certificate}`,
    POWER_OTHER: `授权书 SQ${roomId}`,
    CHECK_RECORD: `查档单 CD${roomId}`,
    POWER_CONTRACT: `单边合同 HT${roomId}`,
  };
  const kinds = Object.keys(sheets) as EntrustImageType[];
  return kinds.slice(0, isExclusive ? undefined : 3).map((entrustImageTypeEnum, index) => ({
    id: `8${roomId}${index}`,
    imgUrl: picture('paper', sheets[entrustImageTypeEnum]),
    directionEnum: 'HORIZONTAL',
    entrustImageTypeEnum,
  }));
}

/** Certificates are of two kinds. */
function ownerPapersOf({ roomId, roomPropertyRightTypeEnum }: Site, dice: FieldDice) {
  const certificate = dice('certificate').chance(0.6)
    ? { roomPropertyNumber: `4${roomId}` }
    : { realEstateDate: '2021', realEstateNumber: `0${roomId}` };
  // Days are counted from 1970, so -5000 to 9000 gives births from 1956 to 1994. The first ten
  // characters are the date, whose digits go into the card number.
  const born = minuteOf(dice('born').between(-5000, 9000) * DAY).slice(0, 10);
  // An invented region code, so that the number can't be a real person's.
  const owner =
    roomPropertyRightTypeEnum === 'PERSONAL'
      ? { ownersCardId: `990000${born.replaceAll('-', '')}${roomId.slice(-4)}` }
      : { businessLicense: `4403010${roomId}520` };
  return { realEstateProvince: '粤', ...certificate, ...owner };
}

/**
 * Two of the six are empty, so about a third of the entrustments have no remark.
 */
const remarks = [
  '',
  '',
  '业主要求提前一天预约看房。\n周末不方便接待。',
  '委托期内业主不另找别人出售。',
  '由业主的助理签字，委托书已附上。',
  '成交后由业主直接付佣金。',
];

type Entrusted = { entrust: RoomEntrustRecord | null; entrustTime: number | null };

/** The record, and when it was handed in. */
export function entrustOf(
  site: Site,
  dice: FieldDice,
  operatorId: string,
  exclusiveEntrust: boolean,
): Entrusted {
  // Without an operator nobody handed in a contract. Record and time are `null` together, never
  // just one of them.
  if (!operatorId) return { entrust: null, entrustTime: null };
  const { roomId, roomNo, price } = site;
  const entrustStatusEnum = dice('entrust state').pick(['PASS', 'PASS', 'PASS', 'TO_AUDIT']);
  // One that waits for its audit is at most 8 days old, others at most 170. Since the term is 180
  // days, none has run out by the end of its window.
  const entrustTime = filedIn(site, dice('entrustTime'), entrustStatusEnum === 'TO_AUDIT' ? AUDIT : 170);
  // Drawn once for both the record and its pictures, so that the numbers on the sheets match the
  // fields.
  const papers = ownerPapersOf(site, dice);
  const entrust = {
    roomId,
    roomNo,
    ...papers,
    entrustPrice: price,
    propertyPrice: Math.round(price * 0.7),
    evaluationPrice: Math.round(price * 0.9),
    entrustStartime: startOf(entrustTime),
    entrustEndtime: startOf(entrustTime) + 180 * DAY,
    remark: dice('entrust remark').pick(remarks),
    operatorId,
    entrustStatusEnum,
    exclusiveEntrust,
    entrustImages: entrustImagesOf({ roomId, ...papers }, exclusiveEntrust),
  };
  return { entrust, entrustTime };
}

/**
 * One draw takes a whole list, as a contract can be sent back for several reasons at once.
 */
const reasons: CommitteeAuditReason[][] = [
  ['DATA_ERROR'],
  ['DATA_ERROR', 'QR_CODE_BLUR'],
  ['DATA_ERROR', 'TIME_LIMIT_ERROR'],
];

type Registered = { committee: SaleCommitteeRecord | null; committeeTime: number | null };

/**
 * Goes the way of `entrustOf`, but with a term of 90 days and filings at most 80 days old.
 */
export function committeeOf(
  site: Site,
  dice: FieldDice,
  operatorId: string,
  isExclusive: boolean,
): Registered {
  if (!operatorId) return { committee: null, committeeTime: null };
  const { roomId, roomNo, price } = site;
  const state = dice('committee state').pick(['PASS', 'PASS', 'PASS', 'TO_AUDIT', 'MODIFIED']);
  // Decides both the reasons and the third picture, so that these two appear together or not at
  // all.
  const isSentBack = state === 'MODIFIED';
  const committeeTime = filedIn(site, dice('committeeTime'), state === 'TO_AUDIT' ? AUDIT : 80);
  const committee: SaleCommitteeRecord = {
    roomId,
    roomNo,
    committeeId: `6${roomId}`,
    saleCommitteeTypeEnum: isExclusive ? 'EXCLUSIVE' : 'NORMAL',
    propertyNumber: dice('property number').chance(0.7) ? `4403${roomId}` : null,
    committeePrice: price,
    committeeStarttime: startOf(committeeTime),
    committeeEndtime: startOf(committeeTime) + 90 * DAY,
    certificationNumber: `WM${roomId}`,
    saleCommitteeAuditTypeEnum: state,
    reasonTypeEnumList: isSentBack ? dice('committee reasons').pick(reasons) : null,
    images: committeeImagesOf(site, isSentBack),
  };
  return { committee, committeeTime };
}

/** A contract that was sent back also shows the evidence of a revocation that failed. */
const committeeImagesOf = ({ roomId, roomNo }: Site, wasRevoked: boolean): CommitteeImage[] => [
  { id: `9${roomId}0`, imgUrl: practiceContract, committeeImageTypeEnum: 'CONTRACT' },
  { id: `9${roomId}1`, imgUrl: picture('code', roomNo), committeeImageTypeEnum: 'QR_CODE' },
  ...(wasRevoked
    ? [
        {
          id: `9${roomId}2`,
          imgUrl: picture('paper', `撤销申请 CX${roomId}`),
          committeeImageTypeEnum: 'REVOKE' as const,
        },
      ]
    : []),
];
