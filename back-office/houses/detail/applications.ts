import type { HouseEnding } from '../../../app/domain/houses/houses.ts';
import { type Answers, type Posted, Refusal } from '../../answers.ts';
import type { House } from '../stock/house.ts';
import { houseToRead } from '../whose.ts';

function endHouse(house: House, state: HouseEnding) {
  house.roomStatusEnum = state;
  house.roomProcessStatusEnum = state;
  house.invalidTime = Date.now();
  house.application = null;
  house.verifyStatusEnum = '';
}

/** The house's broker says that it is gone (0), or that it isn't (1). Then the office decides. */
function confirm({ office, person, body }: Posted<'/security/room/room/confirmRoomApplyInValid'>) {
  const { applyInvalidId, operationType } = body;
  const house = office.houses.list.find(({ application }) => application?.applyInvalidId === applyInvalidId);
  if (!house?.application) throw new Refusal('E0001', '该申请已处理');
  if (house.expandId !== person.id) throw new Refusal('E0007', '只有拓房人可以确认');
  const { endsAs = house.leaseTypeEnum === 'RENT' ? 'RENTED' : 'SOLD' } = house.application;
  if (Number(operationType) === 0) endHouse(house, endsAs);
  else house.application = { ...house.application, roomApplyInvalidStatusEnum: 'TO_AUDIT' };
  return true;
}

export const applicationAnswers: Answers = {
  'GET /security/room/room/checkRoomInApplyInvalidByRoomId': (ask) =>
    !!houseToRead(ask, ask.query.roomId).application,
  'POST /security/room/room/confirmRoomApplyInValid': confirm,
  'POST /security/room/saleRoom/confirmRoomApplyInValid': confirm,
};
