export const confirmStatuses = {
  WAIT_CONFIRM_STATUS: '待确认',
  CONFIRM_STATUS: '已确认',
  REJECT_STATUS: '已拒绝',
};
export type ConfirmStatus = keyof typeof confirmStatuses;

/** The most cooperators of a group, and the most groups of a customer */
export const MOST_COOPERATORS = 2;
export const MOST_GROUPS = 3;

/** Somebody with whom the owner of a customer shares the commission; `ration` is his share in percent. */
type GroupCooperator = { id: string; cooperatorId: string; cooperatorName: string; ration: number };

/** How a customer's owner and one or two others share the commission. The shares make 100. */
export type CooperationGroup = {
  cooperationGroupId: string;
  orderPersonId: string;
  orderPersonName: string;
  /** The owner's share in percent. The server's own spelling. */
  oriration: number;
  /** "Y" where the asking broker may edit the group. Its detail calls it `yorN`. */
  yOrN: 'Y' | 'N';
  /** Empty until everybody has agreed */
  effectTimeDesc: string | null;
  orderCooperatorModelList: readonly (GroupCooperator & {
    confirmStatusEnum: ConfirmStatus;
    confirmStatusEnumDesc: string;
  })[];
};

/** A group as it opens for editing. */
export type StoredCooperation = {
  oriration: number;
  yorN: 'Y' | 'N';
  orderCooperatorModelList: readonly GroupCooperator[];
};

/** A group that waits for the asking broker's answer. */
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

/** A broker with whom a customer can be shared. */
export type CooperatorEntry = { cooperatorId: string; cooperatorName: string; cooperatorOrg: string };
