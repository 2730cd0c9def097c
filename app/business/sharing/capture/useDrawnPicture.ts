import { useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { Explained } from '../../../core/http/failures';
import { backAt } from '../../../core/navigation/frontScreen';
import { untilInFront } from '../../../core/time/untilInFront';
import { toastFailure } from '../../../core/toast';
import { useBusy } from '../../../widgets/dialogs/useBusy';
import { SAVE_FAILED, saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { createDrawing, type OfficePart } from '../../posters/drawing';
import { captureView } from './captureView';
import type { PictureSize } from './pictureSize';
import { uploadView } from './uploadView';

type Options = {
  /** A part that is loaded from the office. Pictures report themselves, so they needn't be listed here. */
  part?: OfficePart;
  /** By default the size on the screen. */
  size?: PictureSize;
  /** The file name for the upload. By default the file's own. */
  name?: string;
  /** Shown while the broker waits. */
  busyText?: string;
};

/**
 * Uploads or saves a picture that the screen draws. `picture` is the ref of the view around
 * it, `drawing` the value for its `DrawingContext`. While `isBusy`, the screen has to hide what doesn't belong on the
 * picture.
 */
export function useDrawnPicture({ part = NOTHING, size, name, busyText }: Options = {}) {
  const { key } = useRoute();
  const picture = useRef<React.ComponentRef<typeof View>>(null);
  const [drawing] = useState(createDrawing);
  const isGapKnown = useRef(false);
  const { isBusy, whileBusy } = useBusy(busyText);
  const { isLoading, hasFailed, retry } = part;
  useLayoutEffect(() => {
    if (isLoading) return drawing.begin();
    if (hasFailed) return drawing.miss(retry);
  }, [drawing, isLoading, hasFailed, retry]);

  /**
   * Waits until the picture is complete, then calls `make`.
   * Returns nothing if that failed; the broker has then read why.
   */
  async function take<Taken>(make: (signal: AbortSignal) => Promise<Taken>, failure: string) {
    if (isBusy) return;
    const taken = await whileBusy(async (signal) => {
      await drawing.retry();
      await nextFrame();
      await drawing.whenDone();
      // Phones draw nothing behind other apps.
      await untilInFront();
      await nextFrame();
      // Missing parts are reported once. If the broker tries again, the picture is made without them.
      const isNews = !drawing.isWhole() && !isGapKnown.current;
      isGapKnown.current = !drawing.isWhole();
      if (isNews) throw new Explained('部分图片或二维码未能加载，再次点击将生成不完整的图片');
      return make(signal);
    }).catch((error) => toastFailure(error, failure));
    return taken || undefined;
  }

  /**
   * Returns the address on the server. What is done with it opens WeChat or a question, so it first waits until
   * the broker is back from whatever a notification has opened meanwhile.
   */
  async function upload() {
    const address = await take(
      (signal) => uploadView(picture, { signal, size, name }),
      '图片生成失败，请稍后再试',
    );
    if (address) await backAt(key);
    return address;
  }

  /** Saves the picture to the album, without the server. Returns whether the phone allowed it. */
  async function save(onStart?: () => void) {
    const capture = await take(() => captureView(picture, size), SAVE_FAILED);
    if (!capture) return false;
    let isLetIn = false;
    const begin = () => {
      isLetIn = true;
      onStart?.();
    };
    await saveToAlbum({ url: capture.uri, onStart: begin });
    capture.release();
    return isLetIn;
  }

  return { picture, drawing, upload, save, isBusy };
}

const NOTHING: OfficePart = { isLoading: false, hasFailed: false, retry: () => {} };

/** Waits until the screen has been drawn without the parts that don't belong on the picture. */
const nextFrame = () =>
  new Promise<void>((drawn) => requestAnimationFrame(() => requestAnimationFrame(() => drawn())));
