import type { HouseEnding, HouseLease } from '../../../app/domain/houses/houses.ts';
import type { Person } from '../../account/persons.ts';
import { atWork, DAY } from '../../calendar.ts';
import type { FieldDice } from '../../invention/dice.ts';

type Application = Record<'applyInvalidId' | 'applyInvalidOperationName' | 'applyInvalidRemark', string> & {
  /** `null`: the office decides. */
  roomApplyInvalidStatusEnum: 'TO_CONFIRM' | null;
  /** The state that the house gets if its broker agrees. */
  endsAs?: HouseEnding;
  /** The broker who asks. */
  askedBy: string;
  askedAt: number;
};

const reasons: Record<HouseLease, string[]> = {
  RENT: [
    '业主表示已签约，申请转无效',
    '带客户看房时，里面已有公司在装修',
    '电话联系业主，称上周已自行租出',
    '物业告知已有新租客登记入驻',
  ],
  SALE: [
    '业主表示已成交，正在办理过户',
    '电话联系业主，称已收买方定金',
    '查档显示产权已转移',
    '邻居告知业主已经换人',
  ],
};

/** A colleague has asked the house's broker in the last days whether it is off the market. */
export function applicationFor(
  { roomId, lease }: { roomId: string; lease: HouseLease },
  dice: FieldDice,
  colleagues: Person[],
  cameIn: number,
): Application | null {
  if (!colleagues.length) return null;
  const colleague = dice('asked by').pick(colleagues);
  return {
    applyInvalidId: `7${roomId}`,
    roomApplyInvalidStatusEnum: 'TO_CONFIRM',
    applyInvalidOperationName: colleague.name,
    applyInvalidRemark: dice('reason').pick(reasons[lease]),
    askedBy: colleague.id,
    askedAt: atWork(Math.max(cameIn, Date.now() - dice('asked at').between(0, 5 * DAY))),
  };
}
