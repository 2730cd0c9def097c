import { DownloadTask, type File } from 'expo-file-system';
import { Platform } from 'react-native';

import { listenForSilence } from '../../app/core/time/listenForSilence';
import { pause } from '../../app/core/time/timers';
import { Cancelled, Explained } from '../Explained';

const isAndroid = Platform.OS === 'android';
/** An Android takes a minute to find out that a connection is dead. Only then does it open another one. */
const LONGEST_SILENCE = isAndroid ? 90_000 : 30_000;

type Options = { signal?: AbortSignal; report: (percent: number) => void };

/**
 * Saves an address to a file and reports each new percent. When the line breaks, an Android goes on where it was. Ends
 * if nothing has come for too long.
 */
export async function download(url: string, destination: File, { signal, report }: Options) {
  if (signal?.aborted) throw new Cancelled();
  const end = new AbortController();
  const cancel = () => end.abort(new Cancelled());
  signal?.addEventListener('abort', cancel);
  const line = listenForSilence(LONGEST_SILENCE, () => end.abort(new Explained('网络超时，请稍后再试')));
  // An Android may never tell that a cancelled download has ended.
  const ended = new Promise<never>((_, reject) =>
    end.signal.addEventListener('abort', () => reject(end.signal.reason)),
  );

  let reported = 0;
  let hasBegun = false;
  const options = {
    sessionType: 'foreground',
    signal: end.signal,
    onProgress({ bytesWritten, totalBytes }: { bytesWritten: number; totalBytes: number }) {
      hasBegun = true;
      line.hear();
      // Some servers don't tell the size.
      const percent = totalBytes > 0 ? Math.floor((bytesWritten / totalBytes) * 100) : 0;
      if (percent > reported) report((reported = percent));
    },
  } as const;

  async function goOn(failure: Error): Promise<unknown> {
    if (/ENOSPC/.test(failure.message)) throw new Explained('手机存储空间不足，请清理后再试');
    // Without a network or a file he hears of it at once.
    const isBreak = hasBegun || /timeout/.test(failure.message);
    if (!isAndroid || !isBreak || end.signal.aborted) throw failure;
    await pause(2000);
    const resumeData = String(hasBegun ? destination.size : 0);
    const begun = { url, fileUri: destination.uri, isDirectory: false, resumeData };
    return DownloadTask.fromSavable(begun, options).resumeAsync().catch(goOn);
  }

  try {
    await Promise.race([new DownloadTask(url, destination, options).downloadAsync().catch(goOn), ended]);
    return destination;
  } finally {
    line.end();
    signal?.removeEventListener('abort', cancel);
  }
}
