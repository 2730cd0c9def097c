/** A place in a filter. It contains the chosen places inside it. */
export type FilterOption = {
  /** The place's id, a city's code, or empty for "不限". */
  value: string;
  label: string;
  code?: string;
  id?: string;
  count?: number;
  children?: readonly FilterOption[];
  /** The entry for the whole region. */
  all?: boolean;
  /** Hides the tick of its row. */
  onIcon?: boolean;
};
