import { Explained } from '../Explained';
import { albumFileName, type AlbumItem } from './albumFileName';

/** A browser has no album, so the file is downloaded. */
export async function saveToCameraRoll({ url, type }: AlbumItem) {
  const answer = await fetch(url);
  if (!answer.ok) throw new Explained('下载失败');

  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = albumFileName(type);
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
