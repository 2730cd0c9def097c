/*
 * Redraws a photo of more than 10 MB on a canvas as a JPEG at most 2000 pixels wide.
 * `compressPhoto` decides whether that is needed and lays the fields that `shrink` returns over
 * the original.
 */
import type { PickedMedia } from '../picking/pickMedia';

const LARGE = 10 * 1024 * 1024;
const MAX_WIDTH = 2000;
const type = 'image/jpeg';

/** Makes a large picture smaller. Returns it as it is if that isn't possible. */
export async function compressPhoto(photo: PickedMedia): Promise<PickedMedia> {
  if (photo.size <= LARGE) return photo;
  // A picture that can't be decoded ends up as undefined here, and spreading undefined below
  // changes no field.
  const smaller = await shrink(photo).catch(() => undefined);
  return { ...photo, ...smaller };
}

async function shrink({ file, name }: PickedMedia) {
  const picture = await createImageBitmap(file!);
  // Capped at 1 so that small pictures don't grow: 4000 × 3000 becomes 2000 × 1500, but 1200 × 900
  // keeps its dimensions.
  const scale = Math.min(1, MAX_WIDTH / picture.width);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const smaller = await new Promise<Blob | null>((done) => canvas.toBlob(done, type, 1));
  if (!smaller) return;
  const asJpeg = name.replace(/[.]\w+$/, '') + '.jpg';
  return { file: new File([smaller], asJpeg, { type }), name: asJpeg, type };
}
