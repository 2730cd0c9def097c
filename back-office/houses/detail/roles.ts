/*
 * Answers who holds which role for a house, takes in keys, and tells whether a broker may take on
 * a piece of work. A house stores only the ids of its holders, which are resolved to persons here
 * when asked for. Permission is decided by functions that throw, so reaching the end of a handler
 * means consent.
 */
import type { RoomRoleHolder, RoomRoleType } from '../../../app/domain/houses/roomRoles.ts';
import { type Answers, type Asker, type Posted, Refusal, withRight } from '../../answers.ts';
import type { Office } from '../../office.ts';
import { houseToSurvey } from '../../surveys/whose.ts';
import { entryIn } from '../../tables/entries.ts';
import { needKnownWords } from '../knownWords.ts';
import type { House } from '../stock/house.ts';
import { keepKey } from '../stock/roles.ts';
import { holderFields, houseToRead, houseToTakeOn } from '../whose.ts';

function holderOf({ account }: Office, house: House, role: RoomRoleType): RoomRoleHolder[] {
  const id = house[holderFields[role]];
  // A role nobody holds gives an empty list, which `flatMap` in the handler drops, so no blank row
  // appears.
  if (!id) return [];
  const holder = account.persons.find((person) => person.id === id);
  // An id without a person in the account still gives a row, marked `DISABLED` and without phone
  // or photo, so the role doesn't look vacant.
  const gone = {
    name: house.expandName,
    positionName: '经纪人',
    parentOrgName: '华南区',
    orgName: '已离职',
    photoUrl: '',
    phone: '',
  };
  const { name, positionName, parentOrgName, orgName, photoUrl, phone } = holder ?? gone;
  const status = holder ? 'ENABLED' : 'DISABLED';
  return [{ roomRoleTypeEnum: role, name, positionName, parentOrgName, orgName, photoUrl, phone, status }];
}

/** The broker who brings the first key also keeps it. A leader who corrects it for him doesn't take it over. */
function takeKey(ask: Posted<'/security/room/room/uploadRoomKey'>) {
  const { roomId, keyTypeEnum, keyRemark } = ask.body;
  // A remark of spaces alone counts as empty. All refusals come before the house is changed.
  if (!keyRemark.trim()) throw new Refusal('E0001', '钥匙备注信息不能为空');
  needKnownWords(ask.body);
  const house = houseToTakeOn(ask, roomId, 'KEY');
  // Sent again after a lost answer, it isn't one more key.
  if (house.keyTypeEnum === keyTypeEnum && house.keyRemark === keyRemark) return false;
  // Corrections pass here too, so who keeps the key is left to `keepKey`.
  Object.assign(house, { keyTypeEnum, keyRemark });
  keepKey(house, ask.person);
  return true;
}

/** Each refuses brokers who may not do this work for the house. */
const checks = {
  APPOINT: houseToSurvey,
  KEY: (ask: Asker, id: unknown) => houseToTakeOn(ask, id, 'KEY'),
  ENTRUST: (ask: Asker, id: unknown) => houseToTakeOn(ask, id, 'ENTRUST'),
};

export const roleAnswers: Answers = {
  'POST /security/room/room/uploadRoomKey': withRight('KIV_KEY_UPLOAD', takeKey),
  'GET /security/room/room/queryRoomRoleInfo'(ask) {
    const house = houseToRead(ask, ask.query.roomId);
    return (Object.keys(holderFields) as RoomRoleType[]).flatMap((role) => holderOf(ask.office, house, role));
  },
  'GET /security/room/room/roomRoleCheck'(ask) {
    // The type comes from the query and may be any text, so an unknown one is refused before it is
    // called.
    const check = entryIn(checks, ask.query.typeEnum);
    if (!check) throw new Refusal('E0001', '无法识别的操作');
    // What the check returns is not used. It matters only that it doesn't throw.
    check(ask, ask.query.roomId);
    return true;
  },
};
