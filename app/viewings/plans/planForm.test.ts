/*
 * Tests the checks of a plan before it is saved, the search for banned words in reasons and the
 * way a ticked room is taken into a plan.
 */
import type { PlanHouse, PlanRoom } from '../../domain/viewings/viewingPlans';
import { firstFault } from '../../widgets/forms/checks';
import { asPlanned, planChecks, planFormOf, withBannedReason } from './planForm';

/**
 * Ids are the positions from "0" on, so two separate calls give rooms with the same ids.
 */
const rooms = (amount: number, reason = '') =>
  Array.from(
    { length: amount },
    (_, index) => ({ roomId: String(index), reason, isOrder: false }) as PlanRoom,
  );
/**
 * Passes all checks with exactly 25 rooms, the most allowed; each case changes a part of it.
 */
const draft = { ...planFormOf(null), orderId: '7', planTitle: '方案', roomList: rooms(25) };

it.each([
  [{}, undefined],
  [{ roomList: rooms(26) }, '房源数不超过25套'],
  [{ roomList: [] }, '请选择房源'],
  [{ planTitle: '  ', roomList: [] }, '请输入标题'],
  [{ planTitle: '', orderId: '' }, undefined],
  [{ planTitle: '微信' }, undefined],
  [{ roomList: [...rooms(1, '加我微信'), ...rooms(1), ...rooms(1, '稳赚')] }, '有敏感词“微信,稳赚”无法保存'],
])('checks %o: %s', (part, fault) => expect(firstFault(planChecks, { ...draft, ...part })).toBe(fault));

// The room with the id "2" has an empty reason and is left out.
it('finds the reasons with banned words', () =>
  expect(withBannedReason([rooms(3)[2], ...rooms(1, '稳赚')])).toEqual(['0']));

it('keeps the reason of a room that is ticked again', () => {
  const [first, second] = rooms(2, '近地铁');
  const fromList = { ...first, reason: null } as PlanHouse;
  // `toBe` asks for the very object from the plan, so its reason survives the `null` from the
  // list.
  expect(asPlanned(fromList, [first, second])).toBe(first);
  expect(asPlanned(fromList, [second])).toEqual(fromList);
});
