import { type ApiResponse, http } from '../../core/http/client';
import { Explained } from '../../core/http/failures';
import { resultOf } from '../../core/http/request';
import { type Turns, turnsOf } from '../../core/http/turns';
import { keepAwake } from '../../core/native/keepAwake';
import { isIOS } from '../../core/native/platform';
import type { PathTo } from '../../domain/replies/replies';
import { fromDisk } from './fromDisk';
import type { LocalFile } from './picking/pickMedia';

export type UploadOptions = {
  signal?: AbortSignal;
  /** Called with how much of the file has been sent, in whole percent. */
  onProgress?: (percent: number) => void;
  /** The broker waits for this file alone, so it goes at once. */
  isUrgent?: boolean;
};

/** Phones send only four or five requests at a time, and lists and saves need their share. */
const inTurn = turnsOf(3);
const oneByOne = turnsOf(1);
/** A video may take minutes. Photos go on meanwhile, and an iPhone needs space for a single copy. */
const asVideo: Turns = (signal, send) => oneByOne(signal, () => inTurn(signal, send));

/** Uploads a file and returns its address on the server. */
export async function uploadFile(
  path: PathTo<string>,
  local: Omit<LocalFile, 'size'>,
  { signal, onProgress, isUrgent }: UploadOptions = {},
) {
  const { uri, name, type, file } = local;
  const form = new FormData();
  // A browser sends the `File` itself. A phone reads it from its `uri`, and encodes the name by itself.
  if (file) form.append('file', file, encodeURI(name));
  else form.append('file', { uri, name, type } as never);

  const isVideo = type.startsWith('video/');
  const sleep = keepAwake();
  const { data } = await http
    .post<ApiResponse<string>>(path, form, {
      signal,
      onUploadProgress: ({ progress = 0 }) => onProgress?.(Math.floor(progress * 100)),
      turns: isUrgent ? undefined : isVideo ? asVideo : inTurn,
      adapter: isVideo && isIOS && !file ? fromDisk(local) : undefined,
    })
    .finally(sleep);
  const address = resultOf(data);
  // Without an address the form would have nothing to keep.
  if (!address || typeof address !== 'string') throw new Explained('上传失败，请重新上传');
  return address;
}
