import type { Told } from './told.ts';

/** A broker's business card, as customers get it. */
export type WechatCardRecord = Told<{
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
  bindingNumber: string;
  /** How often he has shared something. */
  wechatShareAmount: number;
  businessAreaName: string;
  personalQuotations: string;
}>;
