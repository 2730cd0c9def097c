/*
 * Tries to enter every house of the office again at its own address, once for a broker with all
 * his rights and once without the editing ones. The distinct answers and refusals are gathered in
 * a set, and only the last expected one differs between the two runs.
 */
import { Refusal } from '../answers.ts';
import { answers, openOffice } from '../office.ts';
import { houseToRevive } from '../houses/whose.ts';

const office = openOffice();
const [leader] = office.account.persons;
const isEditing = (right: string) => right.endsWith('INFORMATION_EDIT');
const restricted = { ...leader, currentAuthMap: leader.currentAuthMap.filter((right) => !isEditing(right)) };

it.each([
  ['every right', leader, 'a house'],
  ['no right to bring houses back', restricted, '该地址已有无效房源，您没有重新上架的权限'],
])(
  'offers a broker with %s only what he can bring back, and else gives a reason',
  (_rights, person, last) => {
    const ask = { office, person, query: {}, headers: {} };
    const told = new Set<unknown>();
    for (const { tower, leaseTypeEnum, ...house } of office.houses.list) {
      const body = { ...house, buildingId: tower.id, sale: leaseTypeEnum === 'SALE' };
      try {
        const answer = answers['POST /security/room/room/checkRoomExist']({ ...ask, body });
        const isHouse = /^\d+$/.test(String(answer));
        // An id in the answer must lead to a house that can be revived under the same lease.
        if (isHouse) expect(houseToRevive(ask, answer)).toMatchObject({ leaseTypeEnum });
        told.add(isHouse ? 'a house' : answer);
      } catch (error) {
        // Removes the name of whoever entered the house, so that all such refusals count as one.
        // Any other error goes in as it is and fails the comparison.
        told.add(error instanceof Refusal ? error.message.replace(/^该房源由.+录入/, '') : error);
      }
    }
    expect(told).toEqual(
      new Set([
        '，处于保护期内',
        '该房源已存在，请勿重复录入',
        '该地址的房源曾被驳回，请联系品质部核实',
        '该地址的房源由一手代理维护，不能重复录入',
        last,
      ]),
    );
  },
);
