/** What notifications are about, in the order in which the server counts them and brokers see them. */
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

/** How much is new in a category. The server lists them in the order above, without saying which is which. */
export type NotifySummary = {
  unReadCount?: number | null;
  createTime?: number | null;
  content?: string | null;
};

/** A category as the message tab shows it and hands it to its list. */
export type MessageCategory = NotifySummary & { type: NotifyPageType; name: string };

/** One notification. Its type and the ids in `relateInfo`, a JSON text, say where it leads. */
export type NotifyRecord = {
  notifyId: string;
  title: string;
  content: string;
  createTime: number;
  /** "NONE" is unread. */
  notifyReadStatusEnum: 'NONE' | 'READ';
  notifyTypeEnum: string;
  relateInfo: string | null;
};

/** What the notifications of a category can be narrowed to. */
export type NotifyRoomType = {
  notifyRoomTypeEnum: string;
  notifyRoomTypeEnumDesc: string;
  count: number;
};
