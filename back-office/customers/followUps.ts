import type { FollowAccessory } from '../../app/domain/customers/customerOrder.ts';
import { type OrderFollowType, orderFollowTypes } from '../../app/domain/customers/customers.ts';
import type { Person } from '../account/persons.ts';

export type Writer = Pick<Person, 'name' | 'positionName'>;

/** Answers customers' calls, and passes them on to brokers. */
export const service = { name: '客服小维', positionName: '客服专员', orgName: '客服中心' };

export const followUpBy = (
  { name, positionName }: Writer,
  createTime: number,
  followInfo: string,
  accessoryList: FollowAccessory[] = [],
) => ({
  followInfo,
  createTime,
  createOperatorName: name,
  createOperatorPositionLinkName: positionName,
  accessoryList,
});

export type FollowUp = ReturnType<typeof followUpBy>;

export function writeFollowUp(
  order: { followUps: FollowUp[] },
  writer: Person,
  followInfo: string,
  accessoryList?: FollowAccessory[],
) {
  order.followUps = [followUpBy(writer, Date.now(), followInfo, accessoryList), ...order.followUps];
}

/** What stands among the follow-ups of a customer who was moved to another class. */
export const changeWords = (from: OrderFollowType, to: OrderFollowType, reason: string) =>
  `${orderFollowTypes[from]}转${orderFollowTypes[to]}：${reason}`;
