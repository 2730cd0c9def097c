import type { PageResult } from '../app/domain/pages.ts';
import type { Path, Replies } from '../app/domain/replies/replies.ts';
import type { Right } from '../app/domain/rights.ts';
import type { Person } from './account/persons.ts';
import type { Office } from './office.ts';

export type Fields = Record<string, any>;

/**
 * What an answer is worked out from. `person` is who asks; paths under /security/ are never answered without one.
 * An uploaded file arrives in `body` as a `File`.
 */
export type Ask = { office: Office; person: Person; query: Fields; body: Fields; headers: Fields };

/** Answers the `result`, or throws a `Refusal`. A `Response` goes out as it is, without the envelope. */
export type Answer<Reply = unknown> = (ask: Ask) => Reply | Response | Promise<Reply>;

/**
 * Method and path, as in "GET /security/room/room/pageRoom", with what answers it. What that has to be stands under the
 * path in `app/domain/replies`, where the app reads it, too.
 */
export type Answers = {
  [P in Path as `${'GET' | 'POST'} ${P}`]?: Answer<Replies[P] | NothingFor<Replies[P]>>;
};

/** Where the app may be told nothing, an answer may return nothing. */
type NothingFor<Reply> = null extends Reply ? void : never;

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
  <Reply>(right: Right, answer: Answer<Reply>): Answer<Reply> =>
  (ask) => {
    if (!ask.person.currentAuthMap.includes(right)) throw new Refusal('E0007', '权限不足');
    return answer(ask);
  };

/** One page of the rows that match a query. */
export function page<Row>(rows: Row[], { currentPage = 1, pageSize = 20 }: Fields): PageResult<Row> {
  const size = Number(pageSize) || 20;
  const start = (Number(currentPage) - 1) * size;
  return {
    items: rows.slice(start, start + size),
    recordCount: rows.length,
    pageCount: Math.ceil(rows.length / size),
  };
}
