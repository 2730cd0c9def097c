export type PageResult<Row> = {
  items: readonly Row[];
  /** All rows that match, on whatever page. */
  recordCount: number;
  pageCount: number;
};
