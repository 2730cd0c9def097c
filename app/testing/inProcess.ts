/*
 * Turns an axios request into a fetch `Request`, hands it to the given office and turns its
 * `Response` back into an axios one. The answer races against the request's abort signal, and
 * failures become axios errors.
 */
import { AxiosError, type AxiosAdapter, type AxiosResponse, CanceledError } from 'axios';

import { http } from '../core/http/client';

type Office = { fetch(request: Request): Response | Promise<Response> };

/** Connects the app's HTTP client to the practice back office without a socket. */
export const inProcess =
  (office: Office): AxiosAdapter =>
  async (config) => {
    const headers = new Headers(config.headers.toJSON() as Record<string, string>);
    // A form's content type must name its boundary, which `Request` adds only if the header isn't
    // set.
    if (config.data instanceof FormData) headers.delete('content-type');
    const request = new Request(http.getUri(config), {
      method: config.method?.toUpperCase(),
      headers,
      body: config.data,
    });
    // Cancelling doesn't stop the office: it finishes its work, and the late answer is ignored.
    const answer = await Promise.race([
      Promise.resolve(office.fetch(request)).catch(() => {
        throw new AxiosError('Network Error', 'ERR_NETWORK', config, request);
      }),
      whenCancelled(
        config.signal as AbortSignal | undefined,
        () => new CanceledError('canceled', config as never, request),
      ),
    ]);

    const response: AxiosResponse = {
      data: await answer.text(),
      status: answer.status,
      statusText: answer.statusText,
      headers: Object.fromEntries(answer.headers.entries()),
      config,
      request,
    };
    // The error carries the response, so that callers can still read the body of a refused
    // request.
    if (config.validateStatus?.(answer.status) === false) {
      throw new AxiosError('Status ' + answer.status, 'ERR_BAD_REQUEST', config, request, response);
    }
    return response;
  };

const whenCancelled = (signal: AbortSignal | undefined, reason: () => Error) =>
  new Promise<never>((_, reject) => {
    const stop = () => reject(reason());
    // A signal that was aborted earlier sends no event any more. Without a signal this promise
    // never settles, and the office alone decides the race.
    if (signal?.aborted) stop();
    else signal?.addEventListener('abort', stop, { once: true });
  });
