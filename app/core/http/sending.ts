import type { AxiosAdapter, AxiosProgressEvent, InternalAxiosRequestConfig } from 'axios';

import { Interrupted, Unanswered } from './failures';

const LONGEST_SILENCE = 30_000;

type Signal = InternalAxiosRequestConfig['signal'];

/**
 * Sends a request until one of the signals ends it, or until nothing has moved on it for half a minute. An upload
 * may take as long as it needs.
 */
export const sendUntil =
  (signals: Signal[], send: AxiosAdapter): AxiosAdapter =>
  async (config) => {
    const end = new AbortController();
    const stops = signals.map((signal) => follow(signal as AbortSignal | undefined, end));
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hasLeft = false;

    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => end.abort(new Unanswered('网络超时')), LONGEST_SILENCE);
    };
    const onUploadProgress = (event: AxiosProgressEvent) => {
      hasLeft ||= event.loaded > 0;
      waitOn();
      config.onUploadProgress?.(event);
    };

    waitOn();
    try {
      end.signal.throwIfAborted();
      return await send({ ...config, signal: end.signal, onUploadProgress, onDownloadProgress: waitOn });
    } catch (error) {
      if (end.signal.aborted) throw reasonOf(end.signal);
      if (hasLeft && !(error as { response?: object }).response) throw new Unanswered('连接服务器失败');
      throw error;
    } finally {
      clearTimeout(timer);
      stops.forEach((stop) => stop());
    }
  };

/** Aborts the controller together with the signal. Returns the function that unties them again. */
function follow(signal: AbortSignal | undefined, end: AbortController) {
  const stop = () => end.abort(signal?.reason);
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  return () => signal?.removeEventListener('abort', stop);
}

const reasonOf = ({ reason }: AbortSignal) =>
  reason instanceof Interrupted || reason instanceof Unanswered ? reason : new Interrupted();
