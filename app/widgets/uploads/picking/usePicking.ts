import { use, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { FormOfFiles } from '../formFiles';
import { lostMedia, type MediaPick, type PickedMedia, pickMedia } from './pickMedia';
import { countFault } from './pickRules';

type Source = MediaPick['from'];

/**
 * Lets the broker take or choose files, and hands them to `take`. If Android closed the app
 * while the camera was open, `take` also gets that photo when the broker opens the same
 * form again. `grid` names the grid within the form; false for one that can't be changed.
 */
export function usePicking(
  grid: string | false,
  pickFrom: (source: Source) => MediaPick,
  take: (files: PickedMedia[] | Promise<PickedMedia[]>) => void,
) {
  const form = use(FormOfFiles);
  const place = form && grid ? `${form.name} ${grid}` : undefined;

  const takeLost = useEffectEvent(async () => place && take(await lostMedia(place, pickFrom('camera'))));
  useEffect(() => void takeLost(), [place]);

  const latest = useRef(pickFrom);
  useLayoutEffect(() => {
    latest.current = pickFrom;
  });
  /** The grid may have got others by the time that the phone has these. */
  function judgeNow(source: Source, files: PickedMedia[]) {
    const { kind = 'photo', judge, ...rules } = latest.current(source);
    return countFault(rules, kind, files.length) ?? judge?.(files);
  }

  return (source: Source) => async () => {
    const judge = (files: PickedMedia[]) => judgeNow(source, files);
    take((await pickMedia({ ...pickFrom(source), judge, place })).files);
  };
}
