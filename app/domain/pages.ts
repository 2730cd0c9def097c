export type PageResult<Row> = {
  items: Row[];
  /** All rows that match, on whatever page. */
  recordCount: number;
  pageCount: number;
};
