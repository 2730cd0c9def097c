import {
  type ConfirmStatus,
  confirmStatuses,
  type CooperationGroup,
  type CooperationTodo,
  type StoredCooperation,
} from '../../app/domain/viewings/cooperation.ts';
import { nameOf, type Person } from '../account/persons.ts';
import { Refusal } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { customerWith } from '../customers/whose.ts';
import type { Office } from '../office.ts';

/** Brokers who share the commission for a customer. */
export type Group = {
  cooperationGroupId: string;
  orderId: string;
  /** The owner's share in percent. */
  ration: number;
  cooperators: { personId: string; ration: number; status: ConfirmStatus }[];
  createTime: number;
  /** How often the shares were changed. Each change asks the partners anew. */
  changes?: number;
  /** Partners before the last change. They stay until they refuse it. */
  formerIds?: readonly string[];
  /** When the last partner agreed. */
  effectTime: number | null;
};

const cooperatorsOf = (office: Office, { cooperationGroupId, cooperators }: Group) =>
  cooperators.map(({ personId, ration }) => ({
    id: `${cooperationGroupId}${personId}`,
    cooperatorId: personId,
    cooperatorName: nameOf(office, personId),
    ration,
  }));

const mayEdit = (office: Office, { orderId }: Group, { id }: Person) => {
  const order = customerWith(office, orderId);
  return order.orderPersonId === id && order.orderFollowTypeEnum !== 'DEAL' ? 'Y' : 'N';
};

export function groupRecord(office: Office, person: Person, group: Group): CooperationGroup {
  const { orderPersonId, orderPersonName } = customerWith(office, group.orderId);
  return {
    cooperationGroupId: group.cooperationGroupId,
    orderPersonId,
    orderPersonName,
    oriration: group.ration,
    yOrN: mayEdit(office, group, person),
    effectTimeDesc: group.effectTime ? minuteOf(group.effectTime) : null,
    orderCooperatorModelList: cooperatorsOf(office, group).map((cooperator, index) => {
      const { status } = group.cooperators[index];
      return { ...cooperator, confirmStatusEnum: status, confirmStatusEnumDesc: confirmStatuses[status] };
    }),
  };
}

export const groupDetail = (office: Office, person: Person, group: Group): StoredCooperation => ({
  oriration: group.ration,
  yorN: mayEdit(office, group, person),
  orderCooperatorModelList: cooperatorsOf(office, group),
});

export const todoIdOf = ({ cooperationGroupId, changes }: Group, personId: string) =>
  `${cooperationGroupId}${personId}${changes ? `-${changes}` : ''}`;

/** The to-do of a partner who hasn't answered yet. */
export function todoOf(office: Office, { id }: Person, group: Group): CooperationTodo {
  const order = customerWith(office, group.orderId);
  return {
    todoId: todoIdOf(group, id),
    createTimeDesc: minuteOf(group.createTime),
    jsonStr: {
      cooperationGroupId: group.cooperationGroupId,
      customerName: order.customerName,
      // The same digits as on the cards of viewings: two halves would make a whole number.
      callerNumber: order.contacts.find(({ major }) => major)!.phone.replace(/.{4}$/, '****'),
      orderPersonName: order.orderPersonName,
      oriration: group.ration,
      orderCooperatorModelList: cooperatorsOf(office, group),
    },
  };
}

export function groupWith({ viewings }: Office, id: unknown) {
  const group = viewings.groups.find(({ cooperationGroupId }) => cooperationGroupId === String(id));
  if (!group) throw new Refusal('E0001', '合作组不存在');
  return group;
}
