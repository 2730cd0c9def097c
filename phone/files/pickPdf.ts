import axios from 'axios';
import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';

import { Explained } from '../Explained';
import { raise } from '../events';
import { signedIn } from '../signedIn';

type Limits = {
  fileCountLimit?: number;
  fileCountLimitMessage?: string;
  fileSizeLimit?: number;
  fileSizeLimitMessage?: string;
};

const PDF = 'application/pdf';
const MB = 1024 * 1024;

/** With options it answers the picked files, as on Android; without any it stores one file and answers its address. */
export async function openPDFPicker(options: Limits & { fileTypes?: string }) {
  if (!options.fileTypes) return { fileUrl: await store((await pick(false))[0]) };

  const files = await pick(options.fileCountLimit !== 1);
  const fault = faultOf(files, options);
  if (fault) {
    raise('globalToastShow', { text: fault });
    throw new Explained(fault);
  }
  return files.map(({ uri, size = 0, name, file }) => ({ path: uri, size, name, file }));
}

async function pick(multiple: boolean) {
  const { assets } = await getDocumentAsync({ type: PDF, multiple, base64: false });
  if (!assets?.length) throw new Explained('已取消');
  return assets;
}

function faultOf(files: DocumentPickerAsset[], limits: Limits) {
  const { fileCountLimit, fileSizeLimit } = limits;
  if (fileCountLimit && files.length > fileCountLimit) return limits.fileCountLimitMessage;
  if (fileSizeLimit && files.some(({ size = 0 }) => size > fileSizeLimit * MB))
    return limits.fileSizeLimitMessage;
}

async function store({ file, uri, name }: DocumentPickerAsset) {
  const form = new FormData();
  form.append('file', file ?? ({ uri, name, type: PDF } as never));

  const { baseUrl, managerSid, imeiCode } = signedIn;
  const { data } = await axios.post(baseUrl + '/security/upload/file', form, {
    headers: { 'X-SOURCE': 'KIV_APP', 'X-ID': managerSid, imeiCode, 'Content-Type': 'multipart/form-data' },
  });
  if (data.status !== 'C0000') {
    raise('globalToastShow', { text: data.message });
    throw new Explained(data.message);
  }
  return data.result as string;
}
