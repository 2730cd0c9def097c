/*
 * Answers the requests that move a customer along: a follow-up with its status, a change of class,
 * a rejection, and the refusal of a change. Each handler looks the order up through `whose.ts`,
 * changes it in place and writes a follow-up about it. The checks made here throw a `Refusal`
 * before the order is touched. `office.customers.classChanges` links two of the handlers:
 * `changeClass` appends to it, and `refuseChange` finds there the class to go back to.
 */
import {
  orderFollowStatuses,
  orderFollowTypes,
  type OrderFollowStatus,
  type OrderFollowType,
} from '../../app/domain/customers/customers.ts';
import { type Answers, type Posted, Refusal, withRight } from '../answers.ts';
import { hasEntry } from '../tables/entries.ts';
import { changeWords, writeFollowUp } from './followUps.ts';
import type { Order } from './order.ts';
import { customerToAudit, customerToWorkOn, ownCustomer } from './whose.ts';

/**
 * Null, undefined and mere spaces are refused with the given message. Other text is returned
 * untrimmed.
 */
const textIn = (text: unknown, emptyText: string) => {
  if (!String(text ?? '').trim()) throw new Refusal('E0001', emptyText);
  return String(text);
};

/** These states come from viewings. A follow-up can't set them. */
const FROM_VIEWINGS: (OrderFollowStatus | null)[] = ['DATE_TO_TAKE_SEE', 'HAD_TAKE_SEE'];

function follow(ask: Posted<'/security/followinfo/followinfo/saveOrderFollowInfo'>) {
  const { person, body } = ask;
  const order = customerToWorkOn(ask, body.orderId);
  const status = body.orderFollowStatusEnum;
  if (!hasEntry(orderFollowStatuses, status)) throw new Refusal('E0001', '请选择跟进状态');
  // A status from viewings may be sent if the order has it already. Otherwise a customer in
  // HAD_TAKE_SEE couldn't get a follow-up without losing that status.
  if (FROM_VIEWINGS.includes(status) && order.orderFollowStatusEnum !== status)
    throw new Refusal('E0001', '该状态由带看自动变更');
  // This overwrites what was there, so a reason that isn't sent again is cleared.
  Object.assign(order, {
    orderFollowStatusEnum: status,
    orderRequirementTypeEnum: body.orderRequirementTypeEnum,
    orderPutOffReasonEnum: body.orderPutOffReasonEnum ?? null,
  });
  writeFollowUp(order, person, body.appFollowInfo || `跟进状态：${orderFollowStatuses[status]}`);
  return true;
}

/** He keeps how far he had got, for the day on which he comes back. */
function moveTo(order: Order, type: OrderFollowType) {
  order.orderFollowTypeEnum = type;
  // A move between two classes outside FOLLOWING sets the time anew.
  order.leftAt = type === 'FOLLOWING' ? null : Date.now();
  order.orderPutOffReasonEnum = null;
}

function changeClass(ask: Posted<'/security/order/order/changeOrderFollowType'>) {
  const { office, person, body } = ask;
  const order = ownCustomer(ask, body.orderId);
  // `from` has to be read before `moveTo`, which overwrites it in the same object.
  const { orderId, orderFollowTypeEnum: from } = order;
  const to = body.orderFollowTypeEnum;
  // Nobody gets into DEAL or out of it by this request, and a move to the same class is refused,
  // too.
  if (!hasEntry(orderFollowTypes, to) || to === 'DEAL' || from === 'DEAL' || from === to)
    throw new Refusal('E0001', '该客户不能转到此分类');
  const reason = textIn(body.followInfo, '请输入原因');
  moveTo(order, to);
  writeFollowUp(order, person, changeWords(from, to, reason), body.accessoryList);
  const { classChanges } = office.customers;
  // The id comes from the length: the first change gets 970001, the second 970002. Entries must
  // therefore only be appended. If one were removed, the next id would repeat an existing one.
  classChanges.push({ orderFollowId: String(970_001 + classChanges.length), orderId, from });
  return true;
}

function reject(ask: Posted<'/security/order/order/rejectOrder'>) {
  const order = ownCustomer(ask, ask.body.orderId);
  // `textIn` runs before `writeFollowUp` is called, so a rejection without a remark leaves no
  // trace.
  writeFollowUp(order, ask.person, `驳回：${textIn(ask.body.remark, '请填写驳回内容')}`);
  order.rejectStatus = 'REJECTED';
  return true;
}

/** Puts the customer back into the class from which he was moved. */
function refuseChange(ask: Posted<'/security/order/order/auditOrderFollowType'>) {
  const { office, person, body } = ask;
  // Ids are kept as strings, so one that was sent as a number is converted first.
  const change = office.customers.classChanges.find(
    ({ orderFollowId }) => orderFollowId === String(body.orderFollowId),
  );
  if (!change) throw new Refusal('E0001', '分类变更不存在');
  const order = customerToAudit(ask, change.orderId);
  const reason = textIn(body.auditRejectReason, '请输入不通过的原因');
  // Changes carry no mark of having been handled. That the customer is back in his former class is
  // the sign of it.
  if (order.orderFollowTypeEnum === change.from) throw new Refusal('E0001', '该变更已处理');
  moveTo(order, change.from);
  writeFollowUp(order, person, `分类变更未通过：${reason}`);
  return true;
}

export const progressAnswers: Answers = {
  'POST /security/followinfo/followinfo/saveOrderFollowInfo': follow,
  'POST /security/order/order/changeOrderFollowType': withRight('KIV_ORDER_FOLLOW_TYPE_CHANGE', changeClass),
  'POST /security/order/order/rejectOrder': reject,
  'POST /security/order/order/auditOrderFollowType': refuseChange,
};
