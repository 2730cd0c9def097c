import { APIS } from '../../../core/http/apis';
import { plainFile } from '../../../core/http/pictureAddress';
import { uploadFile } from '../../../widgets/uploads/uploadFile';
import { captureView, type ViewRef } from './captureView';
import type { PictureSize } from './pictureSize';

type Options = { signal?: AbortSignal; /** Otherwise the file's own */ name?: string; size?: PictureSize };

/** Puts a picture of what a view shows on the server, and answers its address. */
export async function uploadView(view: ViewRef, { signal, name, size }: Options = {}) {
  const { release, ...picture } = await captureView(view, size);
  try {
    return plainFile(await uploadFile(APIS.file, { ...picture, ...(name && { name }) }, { signal }));
  } finally {
    release();
  }
}
