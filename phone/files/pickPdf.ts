import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

import { app } from '../app';
import { raise } from '../events';
import { Cancelled, Explained } from '../Explained';

type Limits = {
  fileCountLimit: number;
  fileCountLimitMessage: string;
  fileSizeLimit: number;
  fileSizeLimitMessage: string;
};

const MB = 1024 * 1024;

/** Returns the picked files if they keep all limits. */
export async function openPDFPicker(options: Limits) {
  // A file may be gone, or not be on the phone yet.
  const files = await pickFiles(options.fileCountLimit !== 1).catch(() => refuse('文件读取失败，请重新选择'));
  if (!files?.length) throw new Cancelled();

  const fault = faultOf(files, options);
  if (fault) {
    // Nobody needs the phone's copies then. A browser makes none.
    files.forEach(({ uri, file }) => file || new File(uri).delete());
    refuse(fault);
  }
  return files.map(({ uri, size, name, file }) => ({ path: uri, size, name, file }));
}

async function pickFiles(multiple: boolean) {
  const { assets } = await app.openPhonePicker(() =>
    getDocumentAsync({ type: 'application/pdf', multiple, base64: false }),
  );
  // Android doesn't know the size of every file before it has fetched it.
  return assets?.map((asset) => ({ ...asset, size: asset.size ?? new File(asset.uri).size }));
}

function refuse(reason: string): never {
  raise('globalToastShow', { text: reason });
  throw new Explained(reason);
}

function faultOf(files: { size: number }[], limits: Limits) {
  const { fileCountLimit, fileSizeLimit } = limits;
  if (fileCountLimit && files.length > fileCountLimit) return limits.fileCountLimitMessage;
  if (fileSizeLimit && files.some(({ size }) => size > fileSizeLimit * MB))
    return limits.fileSizeLimitMessage;
}
