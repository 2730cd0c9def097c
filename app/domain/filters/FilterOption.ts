/** A place in a filter, with the chosen places inside it. */
export type FilterOption = {
  /** The place's id, a city's code, or empty for "不限". */
  value: string;
  label: string;
  code?: string;
  id?: string;
  count?: number;
  children?: readonly FilterOption[];
  /** Stands for the whole region. */
  all?: boolean;
  /** Its row shows no tick. */
  onIcon?: boolean;
};
