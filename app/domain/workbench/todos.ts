/** What waits for a broker besides viewings and cooperations. `commonId` is a house or, for a plan, a customer. */
export type TodoRecord = {
  todoId: string;
  /** New types may come; they are shown and lead nowhere. */
  typeEnum:
    'APPLY_INVALID_TO_CONFIRM' | 'SALE_APPLY_INVALID_TO_CONFIRM' | 'LOOK_ROOM_PLAN_ORDER' | (string & {});
  title: string;
  content: string;
  createTime: number;
  commonId: string;
};
