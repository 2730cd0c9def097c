import { File } from 'expo-file-system';

/** Fetches an address into a file and reports each further percent. */
export function download(url: string, destination: File, report: (percent: number) => void) {
  let reported = 0;
  return File.downloadFileAsync(url, destination, {
    idempotent: true,
    onProgress({ bytesWritten, totalBytes }) {
      // Some servers don't say how much there is to come.
      const percent = totalBytes > 0 ? Math.floor((bytesWritten / totalBytes) * 100) : 0;
      if (percent > reported) report((reported = percent));
    },
  });
}
