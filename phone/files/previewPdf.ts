/*
 * Downloads a PDF into the cache while showing the progress, then has the phone open it. The check
 * for an app that can show it comes before the preview, so its absence ends in a message for the
 * user.
 */
import { File, Paths } from 'expo-file-system';

import { untilInFront } from '../../app/core/time/untilInFront';
import { Explained } from '../Explained';
import { withProgress } from '../sheets/withProgress';
import { download } from './download';

const asPdf = { mimeType: 'application/pdf' };

export async function previewPDF({ url }: { url: string }) {
  const file = new File(Paths.cache, 'preview.pdf');
  await withProgress('已下载', (progress) => download(url, file, progress));
  await untilInFront();
  if (!(await file.canPreview(asPdf))) throw new Explained('手机上没有能打开PDF的应用，请先安装一个');
  await file.preview(asPdf);
}
