import { type Answers, type Posted, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import { hasEntry } from '../tables/entries.ts';
import { address, picture } from './address.ts';
import { recordings } from './recordings.ts';

type StoredFile = { type: string; bytes: Uint8Array<ArrayBuffer> };

export const openFiles = () => ({
  /** By their name in the address. Uploaded files are lost when the server ends. */
  files: new Map<string, StoredFile>(recordings),
});

// Browsers may show these. All others are downloads, so that no upload can run as a page of this server.
const TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  pdf: 'application/pdf',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  webm: 'video/webm',
};

const endingOf = ({ name, type }: File) => {
  const ending = /\.(\w+)$/.exec(name)?.[1].toLowerCase() ?? '';
  return hasEntry(TYPES, ending)
    ? ending
    : (Object.keys(TYPES).find((each) => TYPES[each] === type) ?? 'bin');
};

/** Returns the address of the file. `style` is the part where the app later writes a picture's size. */
export async function keepFile({ pictures: { files } }: Office, file: unknown, style = '!vmra_{size}') {
  if (!(file instanceof File) || !file.size) throw new Refusal('E0001', '上传失败，请重新上传');
  const ending = endingOf(file);
  const name = `${files.size + 1}.${ending}`;
  files.set(name, {
    type: TYPES[ending] ?? 'application/octet-stream',
    bytes: new Uint8Array(await file.arrayBuffer()),
  });
  const isPicture = TYPES[ending]?.startsWith('image/');
  return address(`/files/${name}`) + (isPicture ? style : '');
}

const upload = ({ office, body }: Posted<'/security/upload/file'>) => keepFile(office, body.file);

export const pictureAnswers: Answers = {
  'POST /security/upload/file': upload,
  'POST /security/upload/image': upload,
  'POST /security/upload/imageSafe': upload,
  'POST /security/upload/video': upload,
  'GET /business/public/queryAppletQRCode': ({ query: { detailSourceEnum, id } }) =>
    picture('code', [detailSourceEnum, id].join('-')),
};
