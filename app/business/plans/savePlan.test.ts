import type { PlanRoom, ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import { planBody } from './savePlan';

const room = (roomId: string, isOrder = false) => ({ roomId, isOrder, reason: null }) as PlanRoom;
const plan = {
  orderId: '7',
  planId: '',
  planTitle: '方案',
  customerDemand: '',
  businessLeaseTypeEnum: 'BUILDING_RENT',
} as const;
const stored = (planStatus: string, ...roomList: PlanRoom[]) =>
  ({ id: '8', planStatus, roomList }) as Partial<ViewingPlanRecord> as ViewingPlanRecord;

it.each([
  ['a new plan, without marks that its rooms had elsewhere', [room('1', true)], null, 'CREATE', ''],
  ['a plan that nobody has opened', [room('1')], stored('SEND', room('1')), 'SEND', ''],
  [
    'rooms that the customer has marked meanwhile',
    [room('2'), room('1')],
    stored('ORDER', room('1', true)),
    'ORDER',
    '1',
  ],
  [
    'a plan without any of the rooms that he marked',
    [room('2')],
    stored('ORDER', room('1', true)),
    'LOOK',
    '',
  ],
])('saves %s', (_, roomList, before, status, wanted) => {
  const body = planBody({ ...plan, roomList }, before);
  expect(body.lookRoomPlanStatusEnum).toBe(status);
  expect(body.roomIds.map(({ roomId }) => roomId)).toEqual(roomList.map(({ roomId }) => roomId));
  expect(body.roomIds.filter(({ isOrder }) => isOrder).map(({ roomId }) => roomId)).toEqual(
    wanted ? [wanted] : [],
  );
});
