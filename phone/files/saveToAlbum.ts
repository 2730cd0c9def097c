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

  const file = new File(Paths.cache, albumFileName(type));
  try {
    await download(url, file, progress);
    await Asset.create(file.uri);
  } finally {
    // An Android also keeps the part that had come when the line broke.
    if (file.exists) file.delete();
  }
}
