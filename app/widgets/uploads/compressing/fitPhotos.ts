import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { forgetCopy } from '../picking/copies';
import type { PickedMedia } from '../picking/pickMedia';

const MB = 1024 * 1024;
/** How many pixels a smaller photo has on a side at most. */
const SIDE = 4000;
/** From this height on, in widths, it is a long screenshot. Made narrower, it couldn't be read. */
const LONG = 3;
/** Of the JPEGs. The second one is for what takes more space than others, such as trees and tiles. */
const QUALITIES = [0.8, 0.5];

/**
 * Makes photos smaller that have more than `maxMegabytes`, and JPEGs of those that many browsers can't show. What the
 * phone can't read stays as it is.
 */
export async function fitPhotos(photos: PickedMedia[], maxMegabytes = Infinity) {
  const fits = ({ size, type }: PickedMedia) => size <= maxMegabytes * MB && !/hei[cf]/.test(type);
  const fitting: PickedMedia[] = [];
  // One after the other: each takes dozens of megabytes of memory.
  for (let photo of photos) {
    for (const quality of QUALITIES)
      if (!fits(photo)) photo = await smaller(photo, quality).catch(() => photo);
    fitting.push(photo);
  }
  return fitting;
}

async function smaller(photo: PickedMedia, compress: number): Promise<PickedMedia> {
  const isLong = photo.height > photo.width * LONG;
  const context = ImageManipulator.manipulate(photo.uri, {
    maxWidth: SIDE,
    ...(!isLong && { maxHeight: SIDE }),
  });
  try {
    const picture = await context.renderAsync();
    const { uri, width, height } = await picture
      .saveAsync({ format: SaveFormat.JPEG, compress })
      .finally(() => picture.release());
    forgetCopy(photo);
    return { uri, width, height, name: uri.split('/').at(-1)!, type: 'image/jpeg', size: new File(uri).size };
  } finally {
    context.release();
  }
}
