import type { HouseEnding } from '../../../app/domain/houses/houses.ts';
import { type Acts, type Answers, type Posted, Refusal } from '../../answers.ts';
import { aboutHouse } from '../../workbench/houseTexts.ts';
import { notifyBroker } from '../../workbench/notifications/notifyBroker.ts';
import type { Office } from '../../office.ts';
import type { House } from '../stock/house.ts';
import { houseToRead } from '../whose.ts';

function endHouse(house: House, state: HouseEnding) {
  house.roomStatusEnum = state;
  house.roomProcessStatusEnum = state;
  house.invalidTime = Date.now();
  house.application = null;
  house.verifyStatusEnum = '';
}

const endingOf = ({ application, leaseTypeEnum }: House) =>
  application?.endsAs ?? (leaseTypeEnum === 'RENT' ? 'RENTED' : 'SOLD');

/** The house's broker has taken it off the market: whoever had asked for that hears of it. */
export function settle(office: Office, house: House) {
  const { askedBy } = house.application ?? {};
  house.application = null;
  if (askedBy) notifyBroker(office, askedBy, 'EXPAND_CONFIRM_INVALID', aboutHouse(house));
}

/** The house's broker says that it is gone (0), or that it isn't (1). Then the office decides. */
function confirm({ office, person, body }: Posted<'/security/room/room/confirmRoomApplyInValid'>) {
  const { applyInvalidId, operationType } = body;
  const house = office.houses.list.find(({ application }) => application?.applyInvalidId === applyInvalidId);
  if (house?.application?.roomApplyInvalidStatusEnum !== 'TO_CONFIRM')
    throw new Refusal('E0001', '该申请已处理');
  if (house.expandId !== person.id) throw new Refusal('E0007', '只有拓房人可以确认');
  if (Number(operationType) === 0) {
    const ending = endingOf(house);
    settle(office, house);
    endHouse(house, ending);
  } else house.application = { ...house.application, roomApplyInvalidStatusEnum: null };
  return true;
}

export const applicationAnswers: Answers = {
  'GET /security/room/room/checkRoomInApplyInvalidByRoomId': (ask) =>
    !!houseToRead(ask, ask.query.roomId).application,
  'POST /security/room/room/confirmRoomApplyInValid': confirm,
  'POST /security/room/saleRoom/confirmRoomApplyInValid': confirm,
};

export const applicationActs: Acts = {
  /**
   * The office decides about a house whose broker says that it is still on the market, or that has no broker.
   * It ends the house, or keeps it with `ends: false`. Without a `roomId` it takes the first such house.
   */
  auditApplication(office, { roomId, ends = true }) {
    const house = office.houses.list.find(
      (one) =>
        one.application?.roomApplyInvalidStatusEnum === null && (!roomId || one.roomId === String(roomId)),
    );
    if (!house) throw new Error('No application waits for the office.');
    const hearers = new Set([house.application?.askedBy, house.expandId].filter((id) => !!id));
    if (ends) endHouse(house, endingOf(house));
    else house.application = null;
    const type = ends ? 'ATTACHE_CONFIRM_INVALID' : 'ATTACHE_CONFIRM_VALID';
    for (const id of hearers) notifyBroker(office, id!, type, aboutHouse(house));
    return { roomId: house.roomId, roomStatusEnum: house.roomStatusEnum };
  },
};
