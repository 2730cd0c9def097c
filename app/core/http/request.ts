import type { Path, PathTo, Replies, Sent } from '../../domain/replies/replies';
import { type ApiResponse, http } from './client';
import { Refused } from './failures';

/**
 * Answers the `result`, whose type stands under the path in `domain/replies` beside that of the fields. Any status but success is thrown as
 * `Refused`, with its code and message.
 */
export async function get<P extends Path>(
  path: P,
  params?: Sent<P>,
  signal?: AbortSignal,
): Promise<Replies[P]> {
  const { data } = await http.get<ApiResponse<Replies[P]>>(path, { params, signal });
  return resultOf(data);
}

export async function post<P extends Path>(
  path: P,
  body?: Sent<P>,
  signal?: AbortSignal,
): Promise<Replies[P]> {
  const { data } = await http.post<ApiResponse<Replies[P]>>(path, body, { signal });
  return resultOf(data);
}

/**
 * For what is either done or not, allowed or not. A "no" may come as a success whose message says why: here it is thrown
 * like any other refusal. `otherwise` is told where the server says nothing.
 */
export async function insist<P extends PathTo<boolean | null>>(
  method: 'get' | 'post',
  path: P,
  fields: Sent<P>,
  otherwise = '操作失败',
) {
  const { data } = await (method === 'get'
    ? http.get<ApiResponse<boolean>>(path, { params: fields })
    : http.post<ApiResponse<boolean>>(path, fields));
  if (!resultOf(data)) throw new Refused(data.status, data.message || otherwise);
}

export function resultOf<T>({ status, message, result }: ApiResponse<T>) {
  if (status !== 'C0000') throw new Refused(status, message, result);
  return withoutGaps(result) as T;
}

/**
 * Reads an object without a single field as null, for it may stand where a list should, and takes null out of lists of
 * records, wherever they stand. Among numbers it may mean something: [null, 100].
 */
function withoutGaps(value: unknown): unknown {
  if (Array.isArray(value)) {
    const items = value.map(withoutGaps);
    return items.every((item) => typeof item === 'object') ? items.filter(Boolean) : items;
  }
  if (!value || typeof value !== 'object') return value;
  const fields = Object.entries(value).map(([name, inner]) => [name, withoutGaps(inner)]);
  return fields.length ? Object.fromEntries(fields) : null;
}
