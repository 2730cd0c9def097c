import type { Told } from '../told.ts';

/** What a broker himself writes on his card. */
export type CardTexts = {
  /** The business areas that he knows best, joined by "、". */
  businessAreaName: string;
  /** How he introduces himself. */
  personalQuotations: string;
};

/** A broker's business card, as customers get it. */
export type WechatCardRecord = Told<
  CardTexts & {
    personId: string;
    personName: string;
    /** The name under which customers know him. */
    personAlias: string;
    phone: string;
    /** With "{size}" in them. */
    photoUrl: string;
    squarePhotoUrl: string;
    /** "4000000123,8001": a number and an extension. */
    onlineNumber: string;
    /** There is one once his shop in the mini-program is bound. */
    bindingNumber: string;
    /** How often he has shared something. */
    wechatShareAmount: number;
  }
>;
