import { File } from 'expo-file-system';

import { Cancelled, Explained } from '../Explained';

const LONGEST_SILENCE = 30_000;

type Options = { signal?: AbortSignal; report: (percent: number) => void };

/** Saves an address to a file and reports each new percent. Ends if nothing comes for half a minute. */
export async function download(url: string, destination: File, { signal, report }: Options) {
  const end = new AbortController();
  const stop = () => end.abort();
  signal?.addEventListener('abort', stop);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitOn = () => {
    clearTimeout(timer);
    timer = setTimeout(stop, LONGEST_SILENCE);
  };

  let reported = 0;
  waitOn();
  try {
    return await File.downloadFileAsync(url, destination, {
      idempotent: true,
      signal: end.signal,
      onProgress({ bytesWritten, totalBytes }) {
        waitOn();
        // Some servers don't tell the size.
        const percent = totalBytes > 0 ? Math.floor((bytesWritten / totalBytes) * 100) : 0;
        if (percent > reported) report((reported = percent));
      },
    });
  } catch (error) {
    if (signal?.aborted) throw new Cancelled();
    if (end.signal.aborted) throw new Explained('网络超时，请稍后再试');
    throw error;
  } finally {
    clearTimeout(timer);
  }
}
