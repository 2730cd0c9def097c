/** What a broker calls a visitor. `highlight`: it is set on those that he has chosen. */
export type VisitorTagModel = { id: string; name: string; type: string; highlight?: boolean };

/** Two tags that the office sets. */
export const BLACKLISTED = '黑名单访客';
/** He is a customer already, and can't become one again. */
export const LINKED = '关联客户';

/** Somebody who looked at the broker's card or houses in the mini-program. */
export type VisitorRecord = {
  visitorId: string;
  visitorName: string;
  imageUrl: string | null;
  visitorTagModels: readonly VisitorTagModel[] | null;
  interactCount: number;
  updateTime: number | null;
  read: boolean;
  /** "RENT" and "BUILDING" stand for what customers have as "LEASE" and "GARDEN". */
  businessSegments: string | null;
  requirementType: string | null;
};

export type VisitorDetailRecord = Pick<
  VisitorRecord,
  'visitorId' | 'visitorName' | 'imageUrl' | 'visitorTagModels'
> & { black: boolean };

/** What all visitors of some days did. */
export type VisitorDataCounts = Partial<
  Record<'visitCard' | 'shareCard' | 'visitRoom' | 'shareRoom', number | null>
>;

/** Something that a visitor did, in a sentence with marks around what matters. */
export type VisitorInteraction = { text: string | null; createTime: string };

export type VisitorFollow = { content: string; personName: string; createTime: number };
