import type { Takes } from './Takes.ts';

/** A building as the gallery shows it. */
export type SampleBuilding = {
  name: string;
  place: string;
  price: number;
  coveredArea: number;
  usageRate: number | null;
  propertyFee: string;
  hasMetro: boolean;
  isRecorded: boolean | null;
  number: string;
  remark: string;
  /** Stored pictures, without their size. */
  pictures: readonly string[];
};

/** What the practice back office brings for the app's gallery. */
export type SampleReplies = {
  '/samples/building': Takes<{ id?: string }, SampleBuilding>;
  /** Takes three seconds. */
  '/samples/slow': Takes<object, string[]>;
  '/samples/none': Takes<{ name?: string }, string[]>;
};
