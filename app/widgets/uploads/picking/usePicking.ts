import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { recordOf } from '../../forms/drafts/recordOf';
import { lostMedia, type MediaPick, type PickedMedia, pickMedia } from './pickMedia';

type Source = MediaPick['from'];

/**
 * Lets the broker take or choose files for a grid, which gets them through `take`. So it does with what he had just taken
 * when the phone closed the app, once he is back in the same form. `grid` tells it from the form's other ones; a locked
 * grid is none.
 */
export function usePicking(
  grid: string | false,
  pickFrom: (source: Source) => MediaPick,
  take: (files: PickedMedia[]) => void,
) {
  const route = use(NavigationRouteContext);
  const place = route && grid ? `${route.name} ${recordOf(route.params)} ${grid}` : undefined;

  const takeLost = useEffectEvent(async () => place && take(await lostMedia(place, pickFrom('camera'))));
  useEffect(() => void takeLost(), [place]);

  return (source: Source) => async () => take(await pickMedia({ ...pickFrom(source), place }));
}
