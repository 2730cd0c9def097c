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
  pictures: string[];
};

/** What the practice back office brings for the app's gallery. */
export type SampleReplies = {
  '/samples/building': SampleBuilding;
  /** Takes three seconds. */
  '/samples/slow': string[];
  '/samples/none': string[];
};
