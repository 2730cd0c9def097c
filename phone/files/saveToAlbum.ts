import { File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';

import { raise } from '../events';
import { withProgress } from '../sheets/withProgress';
import { albumFileName, type AlbumItem } from './albumFileName';
import { download } from './download';

/** Saves a photo or video from an address to the phone's album. */
export function saveToCameraRoll(item: AlbumItem) {
  if (item.loadingStyle === 'progress') return withProgress('已下载', (progress) => save(item, progress));
  return save(item, { report: (percent) => raise('albumProgress', { percent }) });
}

async function save({ url, type }: AlbumItem, progress: Parameters<typeof download>[2]) {
  if (url.startsWith('file:')) return void (await Asset.create(url));

  const file = await download(url, new File(Paths.cache, albumFileName(type)), progress);
  try {
    await Asset.create(file.uri);
  } finally {
    file.delete();
  }
}
