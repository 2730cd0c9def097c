import { use, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { isSecret } from '../../../core/secrets';
import { FormOfFiles } from '../formFiles';
import { keepTaken } from './lostPhotos';
import { lostMedia, type MediaPick, type PickedMedia, pickMedia } from './pickMedia';
import { countFault } from './pickRules';

type Source = MediaPick['from'];

/**
 * Lets the broker take or choose files, and hands them to `take`. If the session or the app ended before something that
 * he had taken was sent, `take` also gets that when he opens the same form again. `grid` names the grid within the form;
 * false for one that can't be changed.
 */
export function usePicking(
  grid: string | false,
  pickFrom: (source: Source) => MediaPick,
  take: (files: PickedMedia[] | Promise<PickedMedia[]>) => void,
) {
  const form = use(FormOfFiles);
  const place = form && grid ? `${form.name} ${grid}` : undefined;

  // Identity cards don't stay on the phone.
  const keep = (files: PickedMedia[]) =>
    place && !isSecret(`${grid}`) ? keepTaken(place, files) : Promise.resolve(files);

  const takeLost = useEffectEvent(
    async () => place && take(await keep(await lostMedia(place, pickFrom('camera')))),
  );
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
    const { files } = await pickMedia({ ...pickFrom(source), judge, place });
    take(source === 'camera' ? files.then(keep) : files);
  };
}
