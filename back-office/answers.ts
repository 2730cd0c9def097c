import type { Right } from '../app/domain/rights.ts';
import type { Office } from './office.ts';
import type { Person } from './account/persons.ts';

export type Fields = Record<string, any>;

/**
 * What an answer is worked out from. `person` is who asks; paths under /security/ are never answered without one.
 * An uploaded file arrives in `body` as a `File`.
 */
export type Ask = { office: Office; person: Person; query: Fields; body: Fields; headers: Fields };

/** Answers the `result`, or throws a `Refusal`. A `Response` goes out as it is, without the envelope. */
export type Answer = (ask: Ask) => unknown;

/** Method and path, as in "GET /security/room/room/pageRoom", with what answers it. */
export type Answers = Record<string, Answer>;

/** What others do to the broker's world, by name: the customer who opens a plan, the office that audits a survey. */
export type Acts = Record<string, (office: Office, fields: Fields) => unknown>;

export class Refusal extends Error {
  status: string;
  result: unknown;

  constructor(status: string, message: string, result: unknown = null) {
    super(message);
    this.status = status;
    this.result = result;
  }
}

/** Answers only brokers who hold the right. */
export const withRight =
  (right: Right, answer: Answer): Answer =>
  (ask) => {
    if (!ask.person.currentAuthMap.includes(right)) throw new Refusal('E0007', '权限不足');
    return answer(ask);
  };

/** One page of the rows that match a query. */
export function page<Row>(rows: Row[], { currentPage = 1, pageSize = 20 }: Fields) {
  const size = Number(pageSize) || 20;
  const start = (Number(currentPage) - 1) * size;
  return {
    items: rows.slice(start, start + size),
    recordCount: rows.length,
    pageCount: Math.ceil(rows.length / size),
  };
}
