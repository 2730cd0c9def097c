type Flag = 'Y' | 'N';

/** What the platform announces to its brokers. */
export type NoticeRecord = {
  id: string;
  title: string;
  /** Stands above the others. */
  top: Flag;
  hasLook: Flag;
  typedesc: string;
  publishTimeDesc: string;
  hasLike: Flag;
  /** Some answers have it as text. */
  likeNum: number | string;
  lookNum: number;
};

export type NoticeType = { id: string; name: string };

/** The type of all notices that the broker has not read, whatever else they are. The server's own spelling. */
export const UNREAD_NOTICES = 'UN_REND_NOTICE';
export const IMPORTANT_NOTICES = 'IMPORTANT_NOTICE';
