/*
 * Turns what the app asks of its networking module into a fetch to the handset's office and
 * reports the outcome as events. On iOS the returned function numbers the requests itself, while
 * on Android the caller brings the id. Both ways lead to the same sending step, which builds the
 * body, lets the line carry the fetch and emits response, data and completion under that id. A
 * failure, such as a lost file or a cut line, ends in a completion that carries its message.
 */
import { createCanvas } from '@napi-rs/canvas';

import type { Handset } from '../Handset.ts';

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Data = { string?: string; formData?: Part[] };
type Asked = {
  method: string;
  url: string;
  headers: [string, string][] | Record<string, string>;
  data: Data;
  responseType: string;
};

/** Every file of a handset is this one. */
const photo = createCanvas(800, 600).toBuffer('image/jpeg');

export function bodyOf({ string, formData }: Data, { system, gallery }: Handset) {
  // An empty string becomes undefined too, because Request throws when a GET has a body, even an
  // empty one.
  if (!formData) return string || undefined;
  const form = new FormData();
  for (const { fieldName, string: text, uri, name, type } of formData) {
    // An Android finds files only by their address.
    if ((system === 'android' && uri?.startsWith('/')) || (uri && gallery.isLost(uri)))
      throw new Error(`Could not retrieve file for uri ${uri}`);
    // Compared with undefined so that an empty text still becomes a field.
    if (text !== undefined) form.append(fieldName, text);
    else form.append(fieldName, new Blob([new Uint8Array(photo)], { type }), name);
  }
  return form;
}

/** Sends what the app asks for to the practice office. */
export function requestSender(handset: Handset) {
  const { system, office, line, emit, awaited } = handset;
  async function send(id: number, { method, url, headers, data, responseType }: Asked) {
    const sent = new Headers(
      Array.isArray(headers) ? headers.map(([name, value]) => [name, value]) : headers,
    );
    // The form itself says where its parts begin.
    if (data.formData) sent.delete('content-type');
    // An Android's app listens for the end only after this call.
    await undefined;
    try {
      const request = new Request(url, { method, headers: sent, body: bodyOf(data, handset) });
      const answer = await line.carry(() => office.fetch(request));
      const body = Buffer.from(await answer.arrayBuffer());
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      // Whatever isn't asked for as text travels as base64, which keeps bytes that aren't valid
      // UTF-8: "Hi" becomes "SGk=".
      emit('didReceiveNetworkData', [id, body.toString(responseType === 'text' ? 'utf8' : 'base64')]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, (error as Error).message, false]);
    }
  }

  let last = 0;
  const onIOS = (query: Asked, tellId: (id: number) => void) => {
    // Ids count up from 1, and the app learns each before an event can carry it.
    tellId(++last);
    void awaited(send(last, query));
  };
  const onAndroid = (
    method: string,
    url: string,
    id: number,
    headers: Asked['headers'],
    data: Data,
    responseType: string,
  ) => void awaited(send(id, { method, url, headers, data, responseType }));
  return system === 'ios' ? onIOS : onAndroid;
}
