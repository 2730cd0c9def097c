import type { Nullable } from './nullable.ts';

/** Posters that were made since then have a higher format. The time is that of Beijing. */
export const HIGHER_SINCE = Date.parse('2023-03-15T00:00:00+08:00');

/** A ready-made picture that a broker can post to his WeChat moments. */
export type AssistantPosterRecord = { id: string } & Nullable<{
  /** Contains "!vmra_{size}". */
  imgUrl: string;
  /** In milliseconds. `HIGHER_SINCE` tells by it how high the picture is. */
  createTime: number;
}>;

/** A ready-made text that a broker can post to his WeChat moments. */
export type AssistantQuotationRecord = { id: string } & Nullable<{ text: string }>;
