import type { TodoRecord } from '../../app/domain/workbench/todos.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Asker, page } from '../answers.ts';
import { MINUTE } from '../calendar.ts';
import { customerWith } from '../customers/whose.ts';
import type { Office } from '../office.ts';
import type { Plan } from '../viewings/plans.ts';
import { placeOf } from './houseTexts.ts';

const invalidations = {
  RENT: { typeEnum: 'APPLY_INVALID_TO_CONFIRM', title: '租房源转无效待确认' },
  SALE: { typeEnum: 'SALE_APPLY_INVALID_TO_CONFIRM', title: '售房源转无效待确认' },
};

/** Colleagues say that his house is off the market. The to-do is done once he has answered. */
const housesToConfirm = ({ houses }: Office, { id }: Person): TodoRecord[] =>
  houses.list
    .filter(
      ({ expandId, application }) =>
        expandId === id && application?.roomApplyInvalidStatusEnum === 'TO_CONFIRM',
    )
    .map((house) => ({
      todoId: `H${house.roomId}`,
      ...invalidations[house.leaseTypeEnum],
      content: placeOf(house),
      createTime: house.application!.askedAt,
      commonId: house.roomId,
    }));

/** Whether viewings since the marking, booked or finished, show him all of it. Their times have no seconds. */
function isArranged({ viewings }: Office, { orderId, rooms, markedAt, updateTime }: Plan) {
  const shown = viewings.list
    .filter((one) => one.orderId === orderId && one.time > (markedAt ?? updateTime) - MINUTE)
    .flatMap(({ roomIds }) => roomIds);
  return rooms.every(({ roomId, isOrder }) => !isOrder || shown.includes(roomId));
}

/** Customers have marked rooms of their plans, and still have to see some. Each new choice is a new to-do. */
const confirmedPlans = (office: Office, { id }: Person): TodoRecord[] =>
  office.viewings.plans
    .filter(
      (plan) =>
        plan.planStatus === 'ORDER' &&
        customerWith(office, plan.orderId).orderPersonId === id &&
        !isArranged(office, plan),
    )
    .map(({ id: planId, orderId, updateTime, markedAt, rooms }) => ({
      todoId: `P${planId}${rooms.map(({ isOrder }) => Number(isOrder)).join('')}`,
      typeEnum: 'LOOK_ROOM_PLAN_ORDER',
      title: '看房方案已确认',
      content: `${customerWith(office, orderId).customerName}已确认看房方案，想看${
        rooms.filter(({ isOrder }) => isOrder).length
      }套房源`,
      createTime: markedAt ?? updateTime,
      commonId: orderId,
    }));

const todosOf = ({ office, person }: Asker) =>
  [...confirmedPlans(office, person), ...housesToConfirm(office, person)]
    .filter(({ todoId }) => !office.workbench.doneTodos.has(todoId))
    .toSorted((one, other) => other.createTime - one.createTime);

export const todoAnswers: Answers = {
  'GET /security/todo/todo/pageTodo': (ask) => page(todosOf(ask), ask.query),
  'GET /security/todo/todo/updateTodoStatus'(ask) {
    const id = String(ask.query.id);
    const isOpen = todosOf(ask).some(({ todoId }) => todoId === id);
    if (isOpen) ask.office.workbench.doneTodos.add(id);
    return isOpen;
  },
};
