import type { PickedMedia } from '../picking/pickMedia';
import { shrinkPhoto } from './shrinkPhoto';

const LARGE = 10 * 1024 * 1024;
const MAX_WIDTH = 2000;

/** Makes a large picture smaller. Returns it as it is if that isn't possible. */
export async function compressPhoto(photo: PickedMedia): Promise<PickedMedia> {
  if (photo.size <= LARGE) return photo;
  const smaller = await shrinkPhoto(photo, MAX_WIDTH).catch(() => undefined);
  return { ...photo, ...smaller };
}
