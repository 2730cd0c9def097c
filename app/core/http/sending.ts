import type { AxiosAdapter, AxiosProgressEvent, AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { listenForSilence } from '../time/listenForSilence';
import { untilInFrontFor, watchForLeaving } from '../time/untilInFront';
import { CutOff, Interrupted, Unanswered } from './failures';
import type { Turns } from './turns';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The request waits for its turn there. Its time runs only from then on. */
    turns?: Turns;
  }
}

const LONGEST_SILENCE = 30_000;
/** Giving up a save leaves the broker in doubt whether it was stored. */
const LONGEST_SAVE = 300_000;
/** So long (in ms) Androids remember that they have found no host. */
const NO_HOST = 2000;

const patient = new WeakSet<object>();

/** For the requests of a save that is heard to its end, however long that takes. */
export function patientSignal() {
  const { signal } = new AbortController();
  patient.add(signal);
  return signal;
}

type Signal = InternalAxiosRequestConfig['signal'];

/**
 * Whether a request goes on after the app has stopped waiting. Saves do, for the
 * office may store them anyway; uploads don't, for they are sent again.
 */
export const goesOn = ({ method, data }: InternalAxiosRequestConfig) =>
  method === 'post' && !(data instanceof FormData);

/**
 * Sends a request until one of the signals ends it, or until nothing has moved on it for half a minute. An upload
 * may take as long as it needs.
 */
export const sendUntil =
  (signals: Signal[], send: AxiosAdapter): AxiosAdapter =>
  async (config) => {
    const end = new AbortController();
    const mayEnd = (reason: unknown) => !(reason instanceof Unanswered && goesOn(config));
    const stops = signals.map((signal) => follow(signal as AbortSignal | undefined, end, mayEnd));
    let line: ReturnType<typeof listenForSilence> | undefined;
    let isSent = false;
    let hasLeft = false;
    let fallSilent: () => void;
    const silence = new Promise<void>((resolve) => (fallSilent = resolve));

    const longest = signals.some((signal) => signal && patient.has(signal)) ? LONGEST_SAVE : LONGEST_SILENCE;
    async function begin(): Promise<AxiosResponse> {
      end.signal.throwIfAborted();
      isSent = true;
      const wasAway = watchForLeaving();
      const { hear } = (line = listenForSilence(longest, () => fallSilent()));
      const onUploadProgress = (event: AxiosProgressEvent) => {
        hasLeft ||= event.loaded > 0;
        hear();
        config.onUploadProgress?.(event);
      };
      try {
        return await send({ ...config, signal: end.signal, onUploadProgress, onDownloadProgress: hear });
      } catch (error) {
        const isOver = end.signal.aborted || goesOn(config) || !!(error as { response?: object }).response;
        if (isOver || !wasAway()) throw error;
        line.end();
      }
      // Phones take the network from an app behind others.
      await untilInFrontFor(NO_HOST);
      return begin();
    }

    async function answer() {
      try {
        return await (config.turns ? config.turns(end.signal, begin) : begin());
      } catch (error) {
        if (end.signal.aborted) throw reasonOf(end.signal, isSent && goesOn(config));
        if (hasLeft && !(error as { response?: object }).response) throw new Unanswered('连接服务器失败');
        throw error;
      } finally {
        line?.end();
        stops.forEach((stop) => stop());
      }
    }

    const answered = answer();
    const silent = silence.then((): never => {
      if (goesOn(config)) throw Unanswered.whileGoingOn('网络超时', answered);
      const failure = new Unanswered('网络超时');
      end.abort(failure);
      throw failure;
    });
    return Promise.race([answered, silent]);
  };

/** Aborts `end` together with `signal`, if `mayEnd` allows the reason. Returns the function that ends this. */
function follow(signal: AbortSignal | undefined, end: AbortController, mayEnd: (reason: unknown) => boolean) {
  const stop = () => mayEnd(signal?.reason) && end.abort(signal?.reason);
  // What hasn't gone out yet is never sent, not even a save.
  if (signal?.aborted) end.abort(signal.reason);
  signal?.addEventListener('abort', stop);
  return () => signal?.removeEventListener('abort', stop);
}

function reasonOf({ reason }: AbortSignal, mayBeStored: boolean) {
  if (reason instanceof Interrupted) return mayBeStored ? new CutOff(reason.message) : reason;
  return reason instanceof Unanswered ? reason : new Interrupted();
}
