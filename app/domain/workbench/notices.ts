type Flag = 'Y' | 'N';

/** An announcement of the platform to its brokers. */
export type NoticeRecord = {
  id: string;
  title: string;
  /** Is listed above the others. */
  top: Flag;
  hasLook: Flag;
  typedesc: string;
  publishTimeDesc: string;
  hasLike: Flag;
  /** Some answers send it as text. */
  likeNum: number | string;
  lookNum: number;
};

export type NoticeType = { id: string; name: string };

/** The type under which all unread notices are listed, in the server's spelling. */
export const UNREAD_NOTICES = 'UN_REND_NOTICE';
export const IMPORTANT_NOTICES = 'IMPORTANT_NOTICE';
