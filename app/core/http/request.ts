import { type ApiResponse, http } from './client';
import { Refused } from './failures';

type Query = object;

/** Answers the `result`. Any status but success is thrown as `Refused`, with its code and message. */
export async function get<T>(path: string, params?: Query, signal?: AbortSignal): Promise<T> {
  const { data } = await http.get<ApiResponse<T>>(path, { params, signal });
  return resultOf(data);
}

export async function post<T>(path: string, body?: unknown, signal?: AbortSignal): Promise<T> {
  const { data } = await http.post<ApiResponse<T>>(path, body, { signal });
  return resultOf(data);
}

export function resultOf<T>({ status, message, result }: ApiResponse<T>) {
  if (status !== 'C0000') throw new Refused(status, message, result);
  return result;
}
