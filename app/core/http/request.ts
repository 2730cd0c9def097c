import type { Path, PathTo, Replies, Sending, Sent } from '../../domain/replies/replies';
import { textId } from '../tool/textId';
import { type ApiResponse, DONE, http } from './client';
import { Refused, Unanswered } from './failures';

/**
 * Returns the `result` of the answer. `domain/replies` lists each path with the fields that it takes
 * and the type of its result. Any status but success is thrown as `Refused`, with its code and message.
 */
export async function get<P extends Path, Names extends PropertyKey>(
  path: P,
  ...[params, signal]: Sending<P, Names>
): Promise<Replies[P]> {
  return answerOf(http.get<ApiResponse<Replies[P]>>(path, { params, signal }), resultOf);
}

/** The same for what goes on to others, who know it as the office sends it: it stays as it came. */
export async function getUnchanged<P extends Path, Names extends PropertyKey>(
  path: P,
  ...[params, signal]: Sending<P, Names>
): Promise<Replies[P]> {
  return answerOf(http.get<ApiResponse<Replies[P]>>(path, { params, signal }), accepted);
}

export async function post<P extends Path, Names extends PropertyKey>(
  path: P,
  ...[body, signal]: Sending<P, Names>
): Promise<Replies[P]> {
  // A lone number is the id of what was saved.
  return answerOf(http.post<ApiResponse<Replies[P]>>(path, body, { signal }), (reply) =>
    resultOf(reply, 'id'),
  );
}

/** Reads the answer, also one that comes after the app has stopped waiting. */
async function answerOf<T, Answer>(
  request: Promise<{ data: ApiResponse<T> }>,
  read: (reply: ApiResponse<T>) => Answer,
) {
  try {
    return read((await request).data);
  } catch (error) {
    if (error instanceof Unanswered && error.late)
      error.hear(error.late.then((late) => read((late as Awaited<typeof request>).data)));
    throw error;
  }
}

/**
 * For requests that answer true or false. A false may come with a success status and a message that says why:
 * it is thrown as `Refused`, like any other refusal. `otherwise` is the message of those that give none.
 */
export async function insist<P extends PathTo<boolean | null>, Names extends PropertyKey>(
  method: 'get' | 'post',
  path: P,
  fields: Sent<P, Names>,
  otherwise?: string,
  signal?: AbortSignal,
) {
  const request =
    method === 'get'
      ? http.get<ApiResponse<boolean>>(path, { params: fields, signal })
      : http.post<ApiResponse<boolean>>(path, fields, { signal });
  await answerOf(request, ({ status, message, result }) => {
    if (status === DONE && result) return;
    const refusal = new Refused(status, message, result);
    throw refusal.message || !otherwise ? refusal : new Refused(status, otherwise, result);
  });
}

export const resultOf = <T>(reply: ApiResponse<T>, name = '') => cleared(accepted(reply), name) as T;

function accepted<T>({ status, message, result }: ApiResponse<T>) {
  if (status !== DONE) throw new Refused(status, message, result);
  return result;
}

/**
 * Turns all ids into texts, and empty objects, which may stand where a list should, into null. Takes null out of
 * lists of records. In lists of numbers null may be an open end and stays: [null, 100].
 */
function cleared(value: unknown, name: string): unknown {
  if (Array.isArray(value)) {
    const items = value.map((item) => cleared(item, name));
    return items.every((item) => typeof item === 'object') ? items.filter(Boolean) : items;
  }
  if (!value || typeof value !== 'object') return textId(name, value);
  const fields = Object.entries(value).map(([field, inner]) => [field, cleared(inner, field)]);
  return fields.length ? Object.fromEntries(fields) : null;
}
