import { type AxiosAdapter, AxiosError, type AxiosProgressEvent } from 'axios';
import { Directory, File, Paths, UploadTask, UploadType } from 'expo-file-system';

import { http } from '../../core/http/client';
import { Explained } from '../../core/http/failures';
import { unlessFull } from '../../core/native/unlessFull';
import { untilInFront } from '../../core/time/untilInFront';
import { forgetCopy } from './picking/copies';
import type { LocalFile } from './picking/pickMedia';

/**
 * Sends a file from the disk, also while the phone is locked. Other uploads are read into the memory first, where an
 * iPhone has no room for long videos.
 */
export const fromDisk =
  ({ uri, name, type }: Pick<LocalFile, 'uri' | 'name' | 'type'>): AxiosAdapter =>
  async (config) => {
    // An iPhone sends what has begun behind other apps when it likes.
    await untilInFront();
    const folder = new Directory(Paths.cache, 'uploads');
    folder.create({ intermediates: true, idempotent: true });
    // The phone sends it under the name that it has on the disk. Such a copy takes no space.
    const copy = new File(folder, name);
    await new File(uri).copy(copy, { overwrite: true });

    const task = new UploadTask(copy, http.getUri(config), {
      uploadType: UploadType.MULTIPART,
      fieldName: 'file',
      mimeType: type,
      headers: config.headers.toJSON() as Record<string, string>,
      signal: config.signal as AbortSignal,
      onProgress: ({ bytesSent, totalBytes }) =>
        config.onUploadProgress?.({
          loaded: bytesSent,
          progress: bytesSent / totalBytes,
        } as AxiosProgressEvent),
    });
    const answer = await task
      .uploadAsync()
      .catch((error) => {
        // The phone first writes all that it sends into another file.
        const reason = unlessFull('', copy.size);
        throw reason ? new Explained(reason) : error;
      })
      .finally(() => forgetCopy(copy));

    const { body: data, status, headers } = answer;
    const response = { data, status, statusText: '', headers, config };
    if (config.validateStatus?.(status) === false)
      throw new AxiosError(`Status ${status}`, undefined, config, undefined, response);
    return response;
  };
