import type { Told } from './told.ts';

/** In Beijing. From then on posters are made higher. */
export const HIGHER_SINCE = Date.parse('2023-03-15T00:00:00+08:00');

/** A ready-made picture for a broker's moments. */
export type AssistantPosterRecord = { id: string } & Told<{
  /** With "!vmra_{size}" in it */
  imgUrl: string;
  /** In milliseconds. It tells how high the picture is. */
  createTime: number;
}>;

/** A ready-made text for a broker's moments. */
export type AssistantQuotationRecord = { id: string } & Told<{ text: string }>;
