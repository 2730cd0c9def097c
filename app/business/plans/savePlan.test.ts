/*
 * Runs `planBody` over a table of cases and checks which status and room marks would be sent. Each
 * row gives the plan's id and status, its rooms, the expected status and the one room that should
 * stay marked.
 */
import type { PlanRoom } from '../../domain/viewings/viewingPlans';
import { planBody } from './savePlan';

const room = (roomId: string, isOrder = false) => ({ roomId, isOrder, reason: null }) as PlanRoom;

it.each([
  ['a new plan, without marks that its rooms had elsewhere', '', 'CREATE', [room('1', true)], 'CREATE', ''],
  ['a plan that nobody has opened', '8', 'SEND', [room('1')], 'SEND', ''],
  ['the rooms that the customer has marked', '8', 'ORDER', [room('2'), room('1', true)], 'ORDER', '1'],
  ['a plan without any of the rooms that he marked', '8', 'ORDER', [room('2')], 'LOOK', ''],
] as const)('saves %s', (_, planId, planStatus, roomList, status, wanted) => {
  const plan = { orderId: '7', planTitle: '方案', customerDemand: '' };
  const body = planBody({
    ...plan,
    planId,
    planStatus,
    roomList,
    businessLeaseTypeEnum: 'BUILDING_RENT',
  });
  expect(body.lookRoomPlanStatusEnum).toBe(status);
  // Rooms must keep their order, whether marked or not.
  expect(body.roomIds.map(({ roomId }) => roomId)).toEqual(roomList.map(({ roomId }) => roomId));
  // An empty `wanted` stands for no marked room at all.
  expect(body.roomIds.filter(({ isOrder }) => isOrder).map(({ roomId }) => roomId)).toEqual(
    wanted ? [wanted] : [],
  );
});
