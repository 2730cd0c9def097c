import type { RoomEntrustRecord, SaleCommitteeRecord } from '../../../app/domain/contracts/saleContracts.ts';
import { DAY } from '../../calendar.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';

const startOf = (dice: FieldDice, name: string) => Date.now() - dice(`${name} start`).between(5, 120) * DAY;

/** What the owner has signed with the broker who entrusts himself with the sale. */
export function entrustOf(
  roomId: string,
  dice: FieldDice,
  operatorId: string,
  price: number,
  exclusiveEntrust: boolean,
): RoomEntrustRecord | null {
  if (!operatorId) return null;
  const start = startOf(dice, 'entrust');
  return {
    entrustPrice: price,
    propertyPrice: Math.round(price * 0.7),
    evaluationPrice: Math.round(price * 0.9),
    entrustStartime: start,
    entrustEndtime: start + 180 * DAY,
    remark: dice('entrust remark').pick(['', '业主要求提前一天预约看房。\n周末不方便接待。']),
    operatorId,
    entrustStatusEnum: dice('entrust state').pick(['PASS', 'PASS', 'PASS', 'TO_AUDIT']),
    exclusiveEntrust,
    entrustImages: [{ imgUrl: picture('plan', `entrust-${roomId}`), entrustImageTypeEnum: 'ENTRUST' }],
  };
}

export function committeeOf(
  roomId: string,
  dice: FieldDice,
  operatorId: string,
  price: number,
  isExclusive: boolean,
): SaleCommitteeRecord | null {
  if (!operatorId) return null;
  const start = startOf(dice, 'committee');
  return {
    saleCommitteeTypeEnum: isExclusive ? 'EXCLUSIVE' : 'ORDINARY',
    propertyNumber: dice('property number').chance(0.7) ? `4403${roomId}` : null,
    committeePrice: price,
    committeeStarttime: start,
    committeeEndtime: start + 90 * DAY,
    certificationNumber: `WM${roomId}`,
    saleCommitteeAuditTypeEnum: dice('committee state').pick([
      'PASS',
      'PASS',
      'PASS',
      'TO_AUDIT',
      'MODIFIED',
    ]),
  };
}
