/*
 * Checks that `moreAnswer` drops empty lists and texts but keeps `false` and "0", which are real
 * choices.
 */
import { moreAnswer } from './moreAnswer';

it.each([
  [{ roomDirectionEnums: [], minFloor: '', maxFloor: undefined }, {}],
  [
    { leaseAll: false, minFloor: '0' },
    { leaseAll: false, minFloor: '0' },
  ],
  [{ shopTypeEnum: 'transferShop' }, { transferShop: true }],
])('turns %o into %o', (chosen, answer) => expect(moreAnswer(chosen)).toEqual(answer));
