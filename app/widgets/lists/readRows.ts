import type { PageResult } from '../../domain/pages';

export type Answer<Row> = Partial<PageResult<Row>> | readonly Row[] | null;

/** Reads a page, a plain list or a single record, as the server sends for statistics. */
export function readRows<Row>(answer: Answer<Row>): Rows<Row> {
  if (Array.isArray(answer)) return { rows: answer, recordCount: answer.length, pageCount: 1 };
  if (!answer) return { rows: [], recordCount: 0 };
  if (!('items' in answer) && !('recordCount' in answer))
    return { rows: [answer as Row], recordCount: 0, pageCount: 1 };
  return {
    rows: answer.items ?? [],
    recordCount: Number(answer.recordCount ?? 0),
    pageCount: answer.pageCount,
  };
}

export type Rows<Row> = {
  rows: readonly Row[];
  recordCount: number;
  /** Some lists of the server leave it out. */
  pageCount?: number;
};
