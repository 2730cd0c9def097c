import { File, Paths } from 'expo-file-system';

import { Explained } from '../Explained';

const asPdf = { mimeType: 'application/pdf' };

export async function previewPDF({ url }: { url: string }) {
  const file = await File.downloadFileAsync(url, new File(Paths.cache, 'preview.pdf'), { idempotent: true });
  if (!(await file.canPreview(asPdf))) throw new Explained('手机上没有能打开PDF的应用，请先安装一个');
  await file.preview(asPdf);
}
