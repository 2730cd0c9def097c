/*
 * Scales a picture down to a given width on a canvas and returns it as a JPEG file, with only the
 * changed fields. A picture that can't be decoded makes the promise reject, so callers have to
 * expect that as well as undefined.
 */
import type { PickedMedia } from '../picking/pickMedia';

const type = 'image/jpeg';

/** Makes a picture at most this wide and returns the fields that have changed. */
export async function shrinkPhoto(
  { file, name }: PickedMedia,
  maxWidth: number,
): Promise<Partial<PickedMedia> | undefined> {
  if (!file) return;
  const picture = await createImageBitmap(file);
  // With a `maxWidth` of 1000, a picture of 3000 × 1500 gets a scale of a third and becomes 1000 ×
  // 500.
  const scale = Math.min(1, maxWidth / picture.width);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const smaller = await new Promise<Blob | null>((done) => canvas.toBlob(done, type, 1));
  if (!smaller) return;
  const asJpeg = name.replace(/[.]\w+$/, '') + '.jpg';
  return { file: new File([smaller], asJpeg, { type }), name: asJpeg, type };
}
