import type {
  CommitteeAuditReason,
  CommitteeImage,
  EntrustImage,
  EntrustImageType,
  RoomEntrustRecord,
  SaleCommitteeRecord,
} from '../../../app/domain/contracts/saleContracts.ts';
import { day, DAY, midnightInChina } from '../../calendar.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';
import { practiceContract } from '../../pictures/recordings.ts';

type Site = { roomId: string; roomNo: string };

const startOf = (dice: FieldDice, name: string) =>
  midnightInChina(day(-dice(`${name} start`).between(5, 120)));

const papers: Record<EntrustImageType, string> = {
  PROPERTY: '房产证',
  POWER_OF_ATTORNEY: '委托书',
  IDCARD: '身份证',
  PROPERTY_OTHER: '共有权证',
  POWER_OTHER: '授权书',
  CHECK_RECORD: '查档单',
  POWER_CONTRACT: '单边合同',
};

const sheet = ({ roomId }: Site, name: string) => picture('paper', `${name} ${roomId}`);

/** Files of the contract. Exclusive ones need more of them. */
export function entrustImagesOf(site: Site, isExclusive: boolean): EntrustImage[] {
  const kinds = Object.keys(papers) as EntrustImageType[];
  return kinds.slice(0, isExclusive ? undefined : 3).map((entrustImageTypeEnum, index) => ({
    id: `8${site.roomId}${index}`,
    imgUrl: sheet(site, papers[entrustImageTypeEnum]),
    directionEnum: 'HORIZONTAL',
    entrustImageTypeEnum,
  }));
}

/** Owners are persons or companies, and their certificates are of two kinds. */
function ownerPapersOf({ roomId }: Site, dice: FieldDice) {
  const certificate = dice('certificate').chance(0.6)
    ? { roomPropertyNumber: `4${roomId}` }
    : { realEstateDate: '2021', realEstateNumber: `0${roomId}` };
  // An invented region code, so that the number can't be a real person's.
  const owner = dice('owner is company').chance(0.3)
    ? { businessLicense: `4403010${roomId}520` }
    : { ownersCardId: `990000198001${roomId}` };
  return { realEstateProvince: '粤', ...certificate, ...owner };
}

export const entrustPrices = (price: number) => ({
  entrustPrice: price,
  propertyPrice: Math.round(price * 0.7),
  evaluationPrice: Math.round(price * 0.9),
});

export function entrustOf(
  site: Site,
  dice: FieldDice,
  operatorId: string,
  price: number,
  exclusiveEntrust: boolean,
): RoomEntrustRecord | null {
  if (!operatorId) return null;
  const start = startOf(dice, 'entrust');
  return {
    ...site,
    ...ownerPapersOf(site, dice),
    ...entrustPrices(price),
    entrustStartime: start,
    entrustEndtime: start + 180 * DAY,
    remark: dice('entrust remark').pick(['', '业主要求提前一天预约看房。\n周末不方便接待。']),
    operatorId,
    entrustStatusEnum: dice('entrust state').pick(['PASS', 'PASS', 'PASS', 'TO_AUDIT']),
    exclusiveEntrust,
    entrustImages: entrustImagesOf(site, exclusiveEntrust),
  };
}

const reasons: CommitteeAuditReason[][] = [
  ['DATA_ERROR'],
  ['DATA_ERROR', 'QR_CODE_BLUR'],
  ['DATA_ERROR', 'TIME_LIMIT_ERROR'],
];

export function committeeOf(
  site: Site,
  dice: FieldDice,
  operatorId: string,
  price: number,
  isExclusive: boolean,
): SaleCommitteeRecord | null {
  if (!operatorId) return null;
  const { roomId } = site;
  const start = startOf(dice, 'committee');
  const state = dice('committee state').pick(['PASS', 'PASS', 'PASS', 'TO_AUDIT', 'MODIFIED']);
  const isSentBack = state === 'MODIFIED';
  return {
    ...site,
    committeeId: `6${roomId}`,
    saleCommitteeTypeEnum: isExclusive ? 'EXCLUSIVE' : 'NORMAL',
    propertyNumber: dice('property number').chance(0.7) ? `4403${roomId}` : null,
    committeePrice: price,
    committeeStarttime: start,
    committeeEndtime: start + 90 * DAY,
    certificationNumber: `WM${roomId}`,
    saleCommitteeAuditTypeEnum: state,
    reasonTypeEnumList: isSentBack ? dice('committee reasons').pick(reasons) : null,
    images: committeeImagesOf(site, isSentBack),
  };
}

/** A contract that was sent back also shows the evidence of a revocation that failed. */
const committeeImagesOf = (site: Site, wasRevoked: boolean): CommitteeImage[] => [
  { id: `9${site.roomId}0`, imgUrl: practiceContract, committeeImageTypeEnum: 'CONTRACT' },
  { id: `9${site.roomId}1`, imgUrl: picture('code', site.roomNo), committeeImageTypeEnum: 'QR_CODE' },
  ...(wasRevoked
    ? [
        {
          id: `9${site.roomId}2`,
          imgUrl: sheet(site, '撤销申请'),
          committeeImageTypeEnum: 'REVOKE' as const,
        },
      ]
    : []),
];
