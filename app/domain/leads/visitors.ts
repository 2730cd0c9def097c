/** A tag that a broker gives to visitors. `highlight`: the chosen visitors have it. */
export type VisitorTagModel = { id: string; name: string; type: string; highlight?: boolean };

/** The office sets these two tags itself. */
export const BLACKLISTED = '黑名单访客';
/** The visitor has become a customer, and can't become another one. */
export const LINKED = '关联客户';

/** Somebody who has looked at the broker's card or houses in the mini-program. */
export type VisitorRecord = {
  visitorId: string;
  visitorName: string;
  imageUrl: string | null;
  visitorTagModels: readonly VisitorTagModel[] | null;
  interactCount: number;
  updateTime: number | null;
  read: boolean;
  /** "RENT" and "BUILDING" mean what is "LEASE" and "GARDEN" for customers. */
  businessSegments: string | null;
  requirementType: string | null;
};

export type VisitorDetailRecord = Pick<
  VisitorRecord,
  'visitorId' | 'visitorName' | 'imageUrl' | 'visitorTagModels'
> & { black: boolean };

/** How often visitors did each of these in some days. */
export type VisitorDataCounts = Partial<
  Record<'visitCard' | 'shareCard' | 'visitRoom' | 'shareRoom', number | null>
>;

/** A sentence about something that a visitor did. The important words are in HTML tags. */
export type VisitorInteraction = { text: string | null; createTime: string };

export type VisitorFollow = { content: string; personName: string; createTime: number };
