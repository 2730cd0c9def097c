import { moreAnswer } from './moreAnswer';

it.each([
  [{ roomDirectionEnums: [], minFloor: '', maxFloor: undefined }, {}],
  [
    { leaseAll: false, minFloor: '0' },
    { leaseAll: false, minFloor: '0' },
  ],
  [{ entrustQueryEnum: 'HAVE_ENTRUST' }, { entrustQueryEnum: 'HAVE_ENTRUST', HAVE_ENTRUST: true }],
  [{ HAVE_ENTRUST: true, roomRolesEnums: ['MY_KEY_ROOM'] }, {}],
  [{ shopTypeEnum: 'transferShop' }, { transferShop: true }],
  [
    { MY_KEY_ROOM: true, havingImg: true, MY_EXPAND_ROOM: true },
    {
      MY_KEY_ROOM: true,
      havingImg: true,
      MY_EXPAND_ROOM: true,
      roomRolesEnums: ['MY_KEY_ROOM', 'MY_EXPAND_ROOM'],
    },
  ],
])('answers %o with %o', (chosen, answer) => expect(moreAnswer(chosen)).toEqual(answer));
