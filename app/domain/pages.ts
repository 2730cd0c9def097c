/** What every paged list sends beside its own fields. */
export type PageQuery = { currentPage: number; pageSize?: number };

export type PageResult<Row> = {
  items: Row[];
  /** All rows that match, on whatever page. */
  recordCount: number;
  pageCount: number;
};
