import type { PageResult } from '../app/domain/pages.ts';
import type { Path, Replies, Sent } from '../app/domain/replies/replies.ts';
import type { Right } from '../app/domain/rights.ts';
import type { Person } from './account/persons.ts';
import type { forms } from './http/forms.ts';
import type { Form } from './http/readForm.ts';
import type { Office } from './office.ts';

export type Fields = Record<string, any>;

/**
 * What an answer gets. `person` is the broker who asks; under /security/ there always is one. An uploaded
 * file arrives in `body` as a `File`.
 */
export type Ask<Query = unknown, Body = unknown> = {
  office: Office;
  person: Person;
  query: Query;
  body: Body;
  headers: Fields;
};

/**
 * The broker who asks, and the office. A request may name a record that he may not see. So answers fetch
 * records with the functions in `whose.ts`, as in `houseToRead(ask, ask.query.roomId)`, which refuse him
 * then. Functions that take only the office, as `houseWith(office, id)`, check no rights.
 */
export type Asker = Pick<Ask, 'office' | 'person'>;

/** Returns the `result` of the reply or throws a `Refusal`. A `Response` is sent without the envelope. */
export type Answer<Reply = unknown, Query = unknown, Body = unknown> = (
  ask: Ask<Query, Body>,
) => Reply | Response | Promise<Reply>;

/**
 * Answers by method and path, as in "GET /security/room/room/pageRoom". `app/domain/replies` says for each
 * path what is sent and answered; the app reads the same types.
 */
export type Answers = {
  [P in Path as `GET ${P}`]?: Answer<Reply<P>, Texts<Sent<P>>>;
} & {
  [P in Path as `POST ${P}`]?: Answer<Reply<P>, Fields, Body<P>>;
};

/** The argument of an answer to this path, for answers that are functions of their own. */
export type Queried<P extends Path> = Ask<Texts<Sent<P>>>;
export type Posted<P extends Path> = Ask<Fields, Body<P>>;

/** What the compiler names when an answer reads a list that would never arrive. */
interface FormIsMissingInHttpForms {
  readonly 'Add a line for this path to back-office/http/forms.ts': never;
}

/** A path that takes more than texts needs a line in http/forms.ts, or its lists would never arrive. */
type Body<P extends Path> = P extends keyof typeof forms
  ? Sent<P>
  : [keyof Form<Sent<P>>] extends [never]
    ? Sent<P>
    : FormIsMissingInHttpForms;

type Reply<P extends Path> = Replies[P] | NothingFor<Replies[P]>;

/** In a query, numbers and flags arrive as texts, and fields that are null are left out. */
type Texts<Sent> = { [Field in keyof Sent]: AsText<Exclude<Sent[Field], null>> };
type AsText<Value> = Value extends number | boolean
  ? string
  : Value extends readonly number[]
    ? string[]
    : Value;

/** Where the reply may be null, an answer may return nothing. */
type NothingFor<Reply> = null extends Reply ? void : never;

/** What testers can make others do, by name: a customer opens his plan, the platform audits a survey. */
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

/** Returns the record, or refuses the broker. */
export function allowed<Thing>(isAllowed: boolean, thing: Thing) {
  if (!isAllowed) throw noRight();
  return thing;
}

export const withRight =
  <Reply, Query, Body>(right: Right, answer: Answer<Reply, Query, Body>): Answer<Reply, Query, Body> =>
  (ask) => {
    needRight(ask.person, right);
    return answer(ask);
  };

type PageAsked = { currentPage?: number | string; pageSize?: number | string };

export function page<Row>(rows: Row[], { currentPage = 1, pageSize = 20 }: PageAsked): PageResult<Row> {
  const size = Number(pageSize) || 20;
  const start = (Number(currentPage) - 1) * size;
  return {
    items: rows.slice(start, start + size),
    recordCount: rows.length,
    pageCount: Math.ceil(rows.length / size),
  };
}
