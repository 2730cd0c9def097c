export const confirmStatuses = {
  WAIT_CONFIRM_STATUS: '待确认',
  CONFIRM_STATUS: '已确认',
  REJECT_STATUS: '已拒绝',
};
export type ConfirmStatus = keyof typeof confirmStatuses;

/** How many partners a group can have, and how many groups a customer. */
export const MOST_COOPERATORS = 2;
export const MOST_GROUPS = 3;

/** A partner who gets part of the commission. `ration` is his share in percent. */
type GroupCooperator = { id: string; cooperatorId: string; cooperatorName: string; ration: number };

/** How the customer's owner and his partners share the commission. All shares together are 100 percent. */
export type CooperationGroup = {
  cooperationGroupId: string;
  orderPersonId: string;
  orderPersonName: string;
  /** The owner's share in percent. This is the server's spelling. */
  oriration: number;
  /** "Y" if the signed-in broker may change the group. The detail sends it as `yorN`. */
  yOrN: 'Y' | 'N';
  /** Null until all partners have agreed. */
  effectTimeDesc: string | null;
  orderCooperatorModelList: readonly (GroupCooperator & {
    confirmStatusEnum: ConfirmStatus;
    confirmStatusEnumDesc: string;
  })[];
};

/** As the form for changes shows it. */
export type StoredCooperation = {
  oriration: number;
  yorN: 'Y' | 'N';
  orderCooperatorModelList: readonly GroupCooperator[];
};

/** A group to which the signed-in broker still has to agree. */
export type CooperationTodo = {
  todoId: string;
  createTimeDesc: string | null;
  jsonStr: {
    cooperationGroupId: string;
    customerName: string;
    callerNumber: string;
    orderPersonName: string;
    oriration: number;
    orderCooperatorModelList: readonly GroupCooperator[];
  };
};

/** A broker who can be chosen as a partner. */
export type CooperatorEntry = { cooperatorId: string; cooperatorName: string; cooperatorOrg: string };
