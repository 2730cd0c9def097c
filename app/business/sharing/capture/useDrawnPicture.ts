import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { Explained } from '../../../core/http/failures';
import { toastFailure } from '../../../core/toast';
import { useBusy } from '../../../widgets/dialogs/useBusy';
import { SAVE_FAILED, saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { createDrawing, type OfficePart } from '../../posters/drawing';
import { captureView } from './captureView';
import type { PictureSize } from './pictureSize';
import { uploadView } from './uploadView';

type Options = {
  /** What is drawn on it once the office has answered. Pictures that are drawn there say so themselves. */
  part?: OfficePart;
  /** Otherwise as it stands on the screen */
  size?: PictureSize;
  /** Of the file on its way to the server, otherwise its own */
  name?: string;
};

/**
 * Brings a picture that a screen draws to the server or into the album. `picture` is the ref of the view around it,
 * `drawing` goes into the `DrawingContext` there, `isBusy` and `onCancel` into a `LoadingOverlay`. While it is busy, the
 * screen leaves out what doesn't belong on the picture.
 */
export function useDrawnPicture({ part = NOTHING, size, name }: Options = {}) {
  const picture = useRef<React.ComponentRef<typeof View>>(null);
  const [drawing] = useState(createDrawing);
  const isGapKnown = useRef(false);
  const { isBusy, whileBusy, onCancel } = useBusy();
  const { isLoading, hasFailed, retry } = part;
  useLayoutEffect(() => {
    if (isLoading) return drawing.begin();
    if (hasFailed) return drawing.miss(retry);
  }, [drawing, isLoading, hasFailed, retry]);

  /** Waits until all of it is drawn. Answers nothing after telling the broker that it failed. */
  async function take<Taken>(make: (signal: AbortSignal) => Promise<Taken>, failure: string) {
    if (isBusy) return;
    const taken = await whileBusy(async (signal) => {
      await drawing.retry();
      await nextFrame();
      await drawing.whenDone();
      // What can't be had is told once. Then the broker knows, and may go on without it.
      const isNews = !drawing.isWhole() && !isGapKnown.current;
      isGapKnown.current = !drawing.isWhole();
      if (isNews) throw new Explained('部分图片未能加载，再次点击将直接生成');
      return make(signal);
    }).catch((error) => toastFailure(error, failure));
    return taken || undefined;
  }

  /** Answers its address on the server. */
  const upload = () =>
    take((signal) => uploadView(picture, { signal, size, name }), '图片生成失败，请稍后再试');

  /** Puts it into the album, for which it needs no server. Answers whether the phone has let it in. */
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

  return { picture, drawing, upload, save, isBusy, onCancel };
}

const NOTHING: OfficePart = { isLoading: false, hasFailed: false, retry: () => {} };

/** The screen has left out by then what doesn't belong on the picture. */
const nextFrame = () =>
  new Promise<void>((drawn) => requestAnimationFrame(() => requestAnimationFrame(() => drawn())));
