import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

import { app } from '../app';
import { raise } from '../events';
import { Cancelled, Explained } from '../Explained';

type Limits = {
  fileCountLimit?: number;
  fileCountLimitMessage?: string;
  fileSizeLimit?: number;
  fileSizeLimitMessage?: string;
};

const MB = 1024 * 1024;

/** Returns the picked files if they keep all limits. */
export async function openPDFPicker(options: Limits) {
  const multiple = options.fileCountLimit !== 1;
  const { assets } = await app.openPhonePicker(() =>
    getDocumentAsync({ type: 'application/pdf', multiple, base64: false }),
  );
  if (!assets?.length) throw new Cancelled();

  // Android doesn't know the size of every file before it has fetched it.
  const files = assets.map((asset) => ({ ...asset, size: asset.size ?? new File(asset.uri).size }));

  const fault = faultOf(files, options);
  if (fault) {
    raise('globalToastShow', { text: fault });
    throw new Explained(fault);
  }
  return files.map(({ uri, size, name, file }) => ({ path: uri, size, name, file }));
}

function faultOf(files: { size: number }[], limits: Limits) {
  const { fileCountLimit, fileSizeLimit } = limits;
  if (fileCountLimit && files.length > fileCountLimit) return limits.fileCountLimitMessage;
  if (fileSizeLimit && files.some(({ size }) => size > fileSizeLimit * MB))
    return limits.fileSizeLimitMessage;
}
