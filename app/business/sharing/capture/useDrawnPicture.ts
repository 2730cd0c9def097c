import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { toastFailure } from '../../../core/toast';
import { useBusy } from '../../../widgets/dialogs/useBusy';
import { createDrawing } from '../../posters/drawing';
import { uploadView } from './uploadView';

type Options = { /** Something that belongs on the picture has not come yet. */ isIncomplete?: boolean };

/**
 * Brings a picture that a screen draws to the server. `picture` is the ref of the view around it, `drawing` goes into
 * the `DrawingContext` there, `isBusy` and `onCancel` into a `LoadingOverlay`.
 */
export function useDrawnPicture({ isIncomplete = false }: Options = {}) {
  const picture = useRef<React.ComponentRef<typeof View>>(null);
  const [drawing] = useState(createDrawing);
  const { isBusy, whileBusy, onCancel } = useBusy();
  useLayoutEffect(() => (isIncomplete ? drawing.begin() : undefined), [drawing, isIncomplete]);

  /** Answers its address once all of it is drawn, or nothing after telling the broker that it failed. */
  async function upload() {
    if (isBusy) return;
    const address = await whileBusy(async (signal) => {
      await drawing.whenDone();
      return uploadView(picture, { signal });
    }).catch((error) => toastFailure(error, '图片生成失败，请稍后再试'));
    return address || undefined;
  }

  return { picture, drawing, upload, isBusy, onCancel };
}
