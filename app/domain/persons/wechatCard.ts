import type { Nullable } from '../nullable.ts';

/** The texts of his card that a broker writes himself. */
export type CardTexts = {
  /** The business areas that he knows best, joined by "、". */
  businessAreaName: string;
  /** A few words about himself. */
  personalQuotations: string;
};

/** A broker's business card, which he sends to customers. */
export type WechatCardRecord = Nullable<
  CardTexts & {
    personId: string;
    personName: string;
    /** The name that customers know. */
    personAlias: string;
    phone: string;
    /** Both contain "{size}". */
    photoUrl: string;
    squarePhotoUrl: string;
    /** A number with an extension, as in "4000000123,8001". */
    onlineNumber: string;
    /** Empty if he has no shop in the mini-program. */
    bindingNumber: string;
    /** How often he has shared something. */
    wechatShareAmount: number;
  }
>;
