import { APIS } from '../../../core/http/apis';
import { plainFile } from '../../../core/http/pictureAddress';
import { uploadFile } from '../../../widgets/uploads/uploadFile';
import { captureView, type ViewRef } from './captureView';
import type { PictureSize } from './pictureSize';

type Options = {
  signal?: AbortSignal;
  /** By default the file's own name */
  name?: string;
  size?: PictureSize;
};

/** Uploads a picture of a view, and returns its address. */
export async function uploadView(view: ViewRef, { signal, name, size }: Options = {}) {
  const { release, ...picture } = await captureView(view, size);
  try {
    const file = { ...picture, ...(name && { name }) };
    return plainFile(await uploadFile(APIS.file, file, { signal, isUrgent: true }));
  } finally {
    release();
  }
}
