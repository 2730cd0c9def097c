import type { HouseEnding } from '../../../app/domain/houses/houses.ts';
import { atWork } from '../../calendar.ts';
import { inventedName } from '../../invention/names.ts';

type Application = Record<'applyInvalidId' | 'applyInvalidOperationName' | 'applyInvalidRemark', string> & {
  /** `null`: the office decides. */
  roomApplyInvalidStatusEnum: 'TO_CONFIRM' | null;
  /** The state that the house gets if its broker agrees. */
  endsAs?: HouseEnding;
  /** The broker who asks. Missing if it was somebody outside the company. */
  askedBy?: string;
  askedAt: number;
};

/** Somebody asks the house's broker whether it is off the market. */
export const applicationFor = (roomId: string, askedAt: number): Application => ({
  applyInvalidId: `7${roomId}`,
  roomApplyInvalidStatusEnum: 'TO_CONFIRM',
  applyInvalidOperationName: inventedName(Number(roomId)),
  applyInvalidRemark: '业主表示已签约，申请转无效',
  askedAt: atWork(askedAt),
});
