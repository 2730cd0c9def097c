import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';

import { raise } from '../events';
import { Explained } from '../Explained';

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
  const { assets: files } = await getDocumentAsync({ type: 'application/pdf', multiple, base64: false });
  if (!files?.length) throw new Explained('已取消');

  const fault = faultOf(files, options);
  if (fault) {
    raise('globalToastShow', { text: fault });
    throw new Explained(fault);
  }
  return files.map(({ uri, size = 0, name, file }) => ({ path: uri, size, name, file }));
}

function faultOf(files: DocumentPickerAsset[], limits: Limits) {
  const { fileCountLimit, fileSizeLimit } = limits;
  if (fileCountLimit && files.length > fileCountLimit) return limits.fileCountLimitMessage;
  if (fileSizeLimit && files.some(({ size = 0 }) => size > fileSizeLimit * MB))
    return limits.fileSizeLimitMessage;
}
