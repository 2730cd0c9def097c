import { type Answers, type Posted, Refusal } from '../answers.ts';
import { needState } from '../houses/knownWords.ts';
import { closedStates } from '../houses/lists/pages.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { hasLeft } from '../houses/stock/roles.ts';
import { houseToRead } from '../houses/whose.ts';

/** Asks the house's broker, by a to-do, whether it has left the market. */
function apply(ask: Posted<'/security/room/room/roomApplyForInvalid'>) {
  const { roomId, remark, roomStatusEnum } = ask.body;
  if (!remark.trim()) throw new Refusal('E0001', '请输入备注内容');
  const house = houseToRead(ask, roomId);
  if (roomStatusEnum) needState(closedStates[house.leaseTypeEnum], roomStatusEnum);
  // Its broker may just have marked it himself.
  if (!isOffered(house)) throw new Refusal('E0001', '该房源已转无效，无需再申请');
  if (house.application) throw new Refusal('E0001', '房源已被发起转无效申请，请耐心等待审核结果');
  house.application = {
    applyInvalidId: `7${house.roomId}`,
    // Without a broker who could answer, the office decides.
    roomApplyInvalidStatusEnum: house.expandId && !hasLeft(house.expandId) ? 'TO_CONFIRM' : null,
    applyInvalidOperationName: ask.person.name,
    applyInvalidRemark: remark,
    endsAs: roomStatusEnum,
    askedBy: ask.person.id,
    askedAt: Date.now(),
  };
  return true;
}

export const invalidationAnswers: Answers = {
  'POST /security/room/room/roomApplyForInvalid': apply,
  'POST /security/room/saleRoom/roomApplyForInvalid': apply,
};
