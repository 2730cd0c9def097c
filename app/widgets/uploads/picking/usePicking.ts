import { use, useEffect, useEffectEvent } from 'react';

import { FormOfFiles } from '../formFiles';
import { lostMedia, type MediaPick, type PickedMedia, pickMedia } from './pickMedia';

type Source = MediaPick['from'];

/**
 * Lets the broker take or choose files, and hands them to `take`. If Android closed the app
 * while the camera was open, `take` also gets that photo when the broker opens the same
 * form again. `grid` names the grid within the form; false for one that can't be changed.
 */
export function usePicking(
  grid: string | false,
  pickFrom: (source: Source) => MediaPick,
  take: (files: PickedMedia[]) => void,
) {
  const form = use(FormOfFiles);
  const place = form && grid ? `${form.name} ${grid}` : undefined;

  const takeLost = useEffectEvent(async () => place && take(await lostMedia(place, pickFrom('camera'))));
  useEffect(() => void takeLost(), [place]);

  return (source: Source) => async () => take(await pickMedia({ ...pickFrom(source), place }));
}
