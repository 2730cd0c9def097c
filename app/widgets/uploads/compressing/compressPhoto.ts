import type { PickedMedia } from '../picking/pickMedia';
import { shrinkPhoto } from './shrinkPhoto';

const LARGE = 10 * 1024 * 1024;
const MAX_WIDTH = 2000;

/** Makes a large picture smaller. Answers the picture itself when that can't be done. */
export async function compressPhoto(photo: PickedMedia): Promise<PickedMedia> {
  if (photo.size <= LARGE) return photo;
  const smaller = await shrinkPhoto(photo, MAX_WIDTH).catch(() => undefined);
  return { ...photo, ...smaller };
}
