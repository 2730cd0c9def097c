import type { RoomRoleHolder, RoomRoleType } from '../../../app/domain/houses/roomRoles.ts';
import { type Answer, type Answers, type Ask, Refusal, withRight } from '../../answers.ts';
import type { Office } from '../../office.ts';
import type { House } from '../stock/house.ts';
import { houseAsked } from './houseAsked.ts';

const holders = {
  EXPAND: 'expandId',
  APPOINT: 'appointOperatorId',
  ENTRUST: 'entrustOperatorId',
  COMMITTEE: 'committeeOperatorId',
  KEY: 'keyOperatorId',
} as const satisfies Record<RoomRoleType, keyof House>;

function holderOf({ account }: Office, house: House, role: RoomRoleType): RoomRoleHolder[] {
  const id = house[holders[role]];
  if (!id) return [];
  const holder = account.persons.find((person) => person.id === id);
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

const work = { APPOINT: '实勘', KEY: '钥匙', ENTRUST: '委托' };

/** What a colleague has taken on is left to him, except by those who lead a team. Photographers survey any house. */
export function needFree({ office, person }: Ask, house: House, role: keyof typeof work) {
  const holder = house[holders[role]];
  if (!holder || holder === person.id || person.positionNumber === 'TEAM_LEADER') return;
  if (role === 'APPOINT' && person.currentAuthMap.includes('KIV_PHOTOGRAPHER_APPOINT')) return;
  const name = office.account.persons.find(({ id }) => id === holder)?.name;
  throw new Refusal('E0007', `该房源的${work[role]}由${name ?? '其他经纪人'}负责，您无法操作`);
}

/** Whoever brings the key looks after it. */
const takeKey: Answer<unknown> = (ask) => {
  const { roomId, keyTypeEnum, keyRemark } = ask.body;
  if (!String(keyRemark ?? '').trim()) throw new Refusal('E0001', '钥匙备注信息不能为空');
  const house = houseAsked({ ...ask, body: { roomId } });
  needFree(ask, house, 'KEY');
  Object.assign(house, { keyTypeEnum, keyRemark, keyOperatorId: ask.person.id });
  return true;
};

export const roleAnswers: Answers = {
  'POST /security/room/room/uploadRoomKey': withRight('KIV_KEY_UPLOAD', takeKey),
  'GET /security/room/room/queryRoomRoleInfo'(ask) {
    const house = houseAsked(ask);
    return (Object.keys(holders) as RoomRoleType[]).flatMap((role) => holderOf(ask.office, house, role));
  },
  'GET /security/room/room/roomRoleCheck'(ask) {
    needFree(ask, houseAsked(ask), ask.query.typeEnum);
    return true;
  },
};
