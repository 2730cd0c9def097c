/** Categories of notifications. The server sends their counts in this order, without names. */
export const notifyCategories = {
  ROLE: '角色动态',
  CLUE: '线索动态',
  ORDER: '客户动态',
  ROOM: '房源动态',
  APPOINT: '实勘动态',
  TRADE: '交易动态',
  ENTRUST: '委卖(委托)动态',
  ROOM_NOTE: '看房笔记动态',
  COMPLAINT: '投诉动态',
  OTHER: '其他动态',
};
export type NotifyPageType = keyof typeof notifyCategories;

/** What is new in a category. See `notifyCategories` for the order. */
export type NotifySummary = {
  unReadCount?: number | null;
  createTime?: number | null;
  content?: string | null;
};

/** A category with what is new in it. */
export type MessageCategory = NotifySummary & { type: NotifyPageType; name: string };

/** `notifyTypeEnum` and the ids in `relateInfo`, a JSON text, decide what a tap opens. */
export type NotifyRecord = {
  notifyId: string;
  title: string;
  content: string;
  createTime: number;
  /** "NONE" means unread. */
  notifyReadStatusEnum: 'NONE' | 'READ';
  notifyTypeEnum: string;
  relateInfo: string | null;
};

/** A filter inside a category. */
export type NotifyRoomType = {
  notifyRoomTypeEnum: string;
  notifyRoomTypeEnumDesc: string;
  count: number;
};
