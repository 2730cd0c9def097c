import type { PageResult } from '../app/domain/pages.ts';
import type { Path, Replies, Sent } from '../app/domain/replies/replies.ts';
import type { Right } from '../app/domain/rights.ts';
import type { Person } from './account/persons.ts';
import type { Office } from './office.ts';

export type Fields = Record<string, any>;

/**
 * What an answer is worked out from. `person` is who asks; paths under /security/ are never answered without one.
 * An uploaded file arrives in `body` as a `File`.
 */
export type Ask<Query = unknown, Body = unknown> = {
  office: Office;
  person: Person;
  query: Query;
  body: Body;
  headers: Fields;
};

/**
 * Who asks, and where. A request may name anybody's records, so answers get one by a function of its area's `whose.ts`
 * that takes this, as in `houseToRead(ask, ask.query.roomId)`: it refuses whoever may not have the record. Finders that
 * take the office alone, as in `houseWith(office, id)`, look at nobody's rights.
 */
export type Asker = Pick<Ask, 'office' | 'person'>;

/** Answers the `result`, or throws a `Refusal`. A `Response` goes out as it is, without the envelope. */
export type Answer<Reply = unknown, Query = unknown, Body = unknown> = (
  ask: Ask<Query, Body>,
) => Reply | Response | Promise<Reply>;

/**
 * Method and path, as in "GET /security/room/room/pageRoom", with what answers it. What that has to be stands under the
 * path in `app/domain/replies`, where the app reads it, too.
 */
export type Answers = {
  [P in Path as `GET ${P}`]?: Answer<Reply<P>, Texts<Sent<P>>>;
} & {
  [P in Path as `POST ${P}`]?: Answer<Reply<P>, Fields, Sent<P>>;
};

/** What an answer gets under these paths, for one that stands apart from its table. */
export type Queried<P extends Path> = Ask<Texts<Sent<P>>>;
export type Posted<P extends Path> = Ask<Fields, Sent<P>>;

type Reply<P extends Path> = Replies[P] | NothingFor<Replies[P]>;

/** In a query numbers and flags arrive as texts, and null doesn't arrive. */
type Texts<Sent> = { [Field in keyof Sent]: AsText<Exclude<Sent[Field], null>> };
type AsText<Value> = Value extends number | boolean
  ? string
  : Value extends readonly number[]
    ? string[]
    : Value;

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

const noRight = () => new Refusal('E0007', '权限不足');

export function needRight({ currentAuthMap }: Person, right: Right) {
  if (!currentAuthMap.includes(right)) throw noRight();
}

/** The record, if the broker may have it. */
export function allowed<Thing>(isAllowed: boolean, thing: Thing) {
  if (!isAllowed) throw noRight();
  return thing;
}

/** Answers only brokers who hold the right. */
export const withRight =
  <Reply, Query, Body>(right: Right, answer: Answer<Reply, Query, Body>): Answer<Reply, Query, Body> =>
  (ask) => {
    needRight(ask.person, right);
    return answer(ask);
  };

type PageAsked = { currentPage?: number | string; pageSize?: number | string };

/** One page of the rows that match a query. */
export function page<Row>(rows: Row[], { currentPage = 1, pageSize = 20 }: PageAsked): PageResult<Row> {
  const size = Number(pageSize) || 20;
  const start = (Number(currentPage) - 1) * size;
  return {
    items: rows.slice(start, start + size),
    recordCount: rows.length,
    pageCount: Math.ceil(rows.length / size),
  };
}
