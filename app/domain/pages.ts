export type PageResult<Row> = {
  items: readonly Row[];
  /** The rows on all pages together. */
  recordCount: number;
  pageCount: number;
};
