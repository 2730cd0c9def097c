import type { HonoRequest } from 'hono';
import qs from 'qs';

import type { Fields } from '../answers.ts';
import { withoutHost } from '../pictures/address.ts';

export const API = '/qorn-kiv-api';

export const relativePath = (path: string) => (path.startsWith(`${API}/`) ? path.slice(API.length) : path);

/** What was asked, as it was sent. `fields` is the body with this server's own addresses made independent of its host. */
export type Asked = { method: string; path: string; query: Fields; headers: Fields; body: any; fields: any };

export async function readRequest(request: HonoRequest): Promise<Asked> {
  const { pathname, search, origin } = new URL(request.url);
  const [body, fields] = await readBody(request, origin);
  return {
    method: request.method,
    path: relativePath(pathname),
    query: qs.parse(search.slice(1), { allowDots: true, arrayLimit: 1000 }),
    headers: request.header(),
    body,
    fields,
  };
}

async function readBody(request: HonoRequest, origin: string) {
  if (request.header('content-type')?.startsWith('multipart/form-data')) {
    const sent = await request.parseBody({ all: true });
    return [described(sent), sent];
  }
  const text = await request.text();
  if (!text) return [{}, {}];
  // Answers read fields, and find none in a body that is null.
  return [JSON.parse(text), JSON.parse(withoutHost(text, origin)) ?? {}];
}

/** Files as far as a log can show them. */
const described = (sent: Fields) =>
  Object.fromEntries(
    Object.entries(sent).map(([field, value]) => [
      field,
      value instanceof File ? { name: value.name, type: value.type, size: value.size } : value,
    ]),
  );
