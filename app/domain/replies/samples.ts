import type { Takes } from './Takes.ts';

/** The sample record of the app's gallery. */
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
  /** Addresses without their size. */
  pictures: readonly string[];
};

/** Requests of the app's gallery. */
export type SampleReplies = {
  '/samples/building': Takes<{ id?: string }, SampleBuilding>;
  '/samples/slow': Takes<object, string[]>;
  '/samples/none': Takes<{ name?: string }, string[]>;
};
