import type { RoomRoleHolder, RoomRoleType } from '../../../app/domain/houses/roomRoles.ts';
import { type Answer, type Answers, Refusal, withRight } from '../../answers.ts';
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

/** Whoever brings the key looks after it. */
const takeKey: Answer<unknown> = (ask) => {
  const { roomId, keyTypeEnum, keyRemark } = ask.body;
  if (!String(keyRemark ?? '').trim()) throw new Refusal('E0001', '钥匙备注信息不能为空');
  Object.assign(houseAsked({ ...ask, body: { roomId } }), {
    keyTypeEnum,
    keyRemark,
    keyOperatorId: ask.person.id,
  });
  return true;
};

const work = { APPOINT: '实勘', KEY: '钥匙', ENTRUST: '委托' };

export const roleAnswers: Answers = {
  'POST /security/room/room/uploadRoomKey': withRight('KIV_KEY_UPLOAD', takeKey),
  'GET /security/room/room/queryRoomRoleInfo'(ask) {
    const house = houseAsked(ask);
    return (Object.keys(holders) as RoomRoleType[]).flatMap((role) => holderOf(ask.office, house, role));
  },
  /** What a colleague has taken on is left to him, except by those who lead a team. Photographers survey any house. */
  'GET /security/room/room/roomRoleCheck'(ask) {
    const role = ask.query.typeEnum as keyof typeof work;
    const holder = houseAsked(ask)[holders[role]];
    const { id, positionNumber, currentAuthMap } = ask.person;
    if (!holder || holder === id || positionNumber === 'TEAM_LEADER') return true;
    if (role === 'APPOINT' && currentAuthMap.includes('KIV_PHOTOGRAPHER_APPOINT')) return true;
    const name = ask.office.account.persons.find(({ id }) => id === holder)?.name;
    throw new Refusal('E0007', `该房源的${work[role]}由${name ?? '其他经纪人'}负责，您无法操作`);
  },
};
