/**
 * All rights, with the message for brokers without them.
 * What needs a right without a message is hidden from them.
 */
export const rights = {
  // Houses
  KIV_ROOM_SELECT: '您还没有查看房源的权限',
  KIV_SALE_ROOM_SELECT: null,
  KIV_ROOM_INVALID_SELECT: null,
  KIV_SALE_INVALID_ROOM_SELECT: null,
  KIV_ROOM_QUIT_SELECT: null,
  KIV_SALE_QUIT_ROOM_SELECT: null,
  KIV_PUT_ROOM_SELECT: null,
  KIV_ROOM_EXPAND_SELECT: null,
  INVALID_DATA_SELECT: '您还没有查看数据盘的权限',
  /** Shows only houses of primary agents. */
  PRIMARY_AGENT_ROOM_SELECT: null,

  // Keeping up houses
  KIV_ROOM_EXPAND_ADD: null,
  KIV_SALE_ROOM_ADD: null,
  KIV_ROOM_EXPAND_EDIT: null,
  KIV_SALE_ROOM_EDIT: null,
  KIV_ROOM_INFORMATION_EDIT: null,
  KIV_SALE_ROOM_INFORMATION_EDIT: null,
  KIV_ROOM_MAINTAIN_EDIT: null,
  KIV_AUDIT_APPLY_INVALID: null,
  KIV_KEY_UPLOAD: null,
  KIV_ENTRUST_EDIT: null,
  KVV_SALE_COMMITTEE_EDIT: null,
  ROOM_EDIT_FOR_ATTACHE: null,
  GOOD_ROOM_EDIT: null,

  // Claims
  KIV_ROOM_CLAIM: '您还没有认领的权限',
  // The server's own spelling. It does not know the corrected word.
  KIV_SLAE_ROOM_CLAIM: '您还没有认领的权限',
  KIV_PUT_ROOM_CLAIM: null,
  KIV_CLAIM_RENT_ROOM: '您还没有查看认领房源的权限',
  KIV_CLAIM_SALE_ROOM: '您还没有查看认领房源的权限',
  KIV_CLAIM_PUT_ROOM: '您还没有查看认领房源的权限',

  // Surveys, notes, complaints
  KIV_EDIT_APPOINT: null,
  /** Brokers with this right see no shared offices. */
  KIV_PHOTOGRAPHER_APPOINT: null,
  KIV_ROOM_NOTE_SAVE: null,
  ROOM_NOTE_SAVE: null,
  ROOM_NOTE_DELETE: null,
  KIV_COMPLAINT_ADD: null,

  // Calls and sharing
  ROOM_CALL: null,
  KIV_SHARE_ROOM_CALL: null,
  ORDER_CALL: null,
  REAL_NUMBER_PARAMETER_SELECT: null,
  KIV_ROOM_SHARE: '暂无分享权限',
  KIV_MICRO_BUSINESS_CARD: '您还没有查看微名片的权限',
  KIV_MOMENTS_ASSISTANT: '您还没有查看朋友圈助手的权限',

  // Customers and leads
  KIV_ORDER_SELECT: '您还没有查看客户管理的权限',
  KIV_ORDER_ADD: null,
  KIV_ORDER_EDIT: null,
  KIV_ORDER_FOLLOW_TYPE_CHANGE: null,
  KIV_ORDER_TAKE: null,
  KIV_ORDER_AUTOMATIC_ALLOCATE: null,
  KIV_LOOK_ROOM_PLAN: '您还没有查看看房方案的权限',
  KIV_CUSTOMER_BAG_SELECT: '您还没有查看潜客包的权限',
  KIV_SHARE_CLUE_VIEW_CALLER: null,
  KIV_SHARE_CLUE_TRANSFER: null,

  // The broker's own
  KIV_QUERY_QUANTITATIVE: null,
  KIV_INVITATION_TRIZ: null,
} as const;

export type Right = keyof typeof rights;

/** The rights that have a message. */
export type GuardedRight = { [Code in Right]: (typeof rights)[Code] extends string ? Code : never }[Right];
