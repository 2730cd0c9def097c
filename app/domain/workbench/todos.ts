export type TodoType = 'APPLY_INVALID_TO_CONFIRM' | 'SALE_APPLY_INVALID_TO_CONFIRM' | 'LOOK_ROOM_PLAN_ORDER';

/**
 * All to-dos except those for viewings and shared customers. `commonId` is the house, or the customer if it
 * is about a plan.
 */
export type TodoRecord = {
  todoId: string;
  /** The server may send new types. Those are shown, but a tap on them does nothing. */
  typeEnum: TodoType | (string & {});
  title: string;
  content: string;
  createTime: number;
  commonId: string;
};
