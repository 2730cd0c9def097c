/*
 * Waits for the sign-in, sends one request with the broker's identity in its headers, and unwraps
 * the answer's envelope.
 */
import axios from 'axios';
import qs from 'qs';

import type { Path, Replies } from '../../app/domain/replies/replies';
import { Explained } from '../Explained';
import { signedIn, whenSignedIn } from '../signedIn';

type Request = { query?: object; body?: object; signal?: AbortSignal };
type Reply<Result> = { status: string; message: string; result: Result };

/** Asks the back office for the signed-in broker, without the app's help. Answers the `result` or fails. */
export async function askOffice<P extends Path>(path: P, { query, body, signal }: Request) {
  await whenSignedIn();
  const { baseUrl, managerSid, imeiCode } = signedIn;
  const { data } = await axios.request<Reply<Replies[P]>>({
    url: baseUrl + path,
    method: body ? 'POST' : 'GET',
    params: query,
    paramsSerializer: {
      // Nested fields get dots and lists get indices: `{ a: { b: [1] } }` becomes `a.b[0]=1`,
      // before percent-encoding.
      serialize: (params) =>
        qs.stringify(params, { allowDots: true, arrayFormat: 'indices', skipNulls: true }),
    },
    data: body,
    headers: { 'X-SOURCE': 'KIV_APP', 'X-ID': managerSid, imeiCode },
    signal,
  });
  // Axios rejects on the HTTP status alone, so a refusal inside a successful answer has to be
  // thrown here.
  if (data.status !== 'C0000') throw new Explained(data.message);
  return data.result;
}
