import type { HonoRequest } from 'hono';
import qs from 'qs';

import type { Fields } from '../answers.ts';
import { withoutHost } from '../pictures/address.ts';

export const API = '/qorn-kiv-api';

export const relativePath = (path: string) => (path.startsWith(`${API}/`) ? path.slice(API.length) : path);

/**
 * `body` is what was sent. `form` is the same without the host in addresses of this server, or undefined if
 * nobody can read it.
 */
export type Asked = {
  method: string;
  path: string;
  query: Fields;
  headers: Fields;
  body: any;
  form: unknown;
};

/** No form nests its lists and records deeper. */
const MOST_LEVELS = 10;

export const isFlat = (value: unknown, levels = MOST_LEVELS): boolean =>
  !value ||
  typeof value !== 'object' ||
  (levels > 0 && Object.values(value).every((each) => isFlat(each, levels - 1)));

export async function readRequest(request: HonoRequest): Promise<Asked> {
  const { pathname, search, origin } = new URL(request.url);
  const [body, form] = await readBody(request, origin);
  return {
    method: request.method,
    path: relativePath(pathname),
    query: qs.parse(search.slice(1), { allowDots: true, arrayLimit: 1000 }),
    headers: request.header(),
    body,
    form,
  };
}

async function readBody(request: HonoRequest, origin: string) {
  if (request.header('content-type')?.startsWith('multipart/form-data')) {
    // An upload may break off on the way.
    const sent = await request.parseBody({ all: true }).catch(() => undefined);
    return [sent ? described(sent) : '(a broken upload)', sent];
  }
  const text = await request.text();
  if (!text) return [{}, {}];
  try {
    const body = JSON.parse(text);
    // An empty body may be null, but answers read fields from it.
    return [body, isFlat(body) ? (JSON.parse(withoutHost(text, origin)) ?? {}) : undefined];
  } catch {
    return [text, undefined];
  }
}

/** Files as the log shows them. */
const described = (sent: Fields) =>
  Object.fromEntries(
    Object.entries(sent).map(([field, value]) => [
      field,
      value instanceof File ? { name: value.name, type: value.type, size: value.size } : value,
    ]),
  );
