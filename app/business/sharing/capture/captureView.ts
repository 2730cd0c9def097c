import { type RefObject } from 'react';
import { PixelRatio, type View } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';

import { screen } from '../../../core/native/metrics';
import { isIOS } from '../../../core/native/platform';
import type { LocalFile } from '../../../widgets/uploads/picking/pickMedia';
import { LEAST_WIDTH, type PictureSize } from './pictureSize';

type Capture = Omit<LocalFile, 'size'> & { release: () => void };
export type ViewRef = RefObject<React.ComponentRef<typeof View> | null>;

/**
 * Makes a JPEG of a whole view, including the parts that
 * aren't on the screen. Call `release` to delete the file.
 */
export async function captureView(view: ViewRef, size?: PictureSize): Promise<Capture> {
  const { width, height } = size ?? (await sharpSize(view));
  // iPhones take the size in points, other phones in pixels.
  const unit = isIOS ? PixelRatio.get() : 1;
  const place = await captureRef(view, {
    format: 'jpg',
    quality: 1,
    ...(width && height && { width: width / unit, height: height / unit }),
  });
  // iPhones return a path without "file://", and delete the file only by that path.
  const uri = place.startsWith('/') ? `file://${place}` : place;
  return { uri, name: uri.split('/').at(-1)!, type: 'image/jpeg', release: () => releaseCapture(place) };
}

/** On phones with few pixels the picture is made larger than the screen. */
async function sharpSize(view: ViewRef): Promise<Partial<PictureSize>> {
  const pixels = PixelRatio.get();
  const factor = LEAST_WIDTH / (screen.width * pixels);
  if (factor <= 1) return {};
  const [width, height] = await new Promise<number[]>((resolve) =>
    view.current!.measure((_x, _y, ...measures) => resolve(measures)),
  );
  const scale = factor * pixels;
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
