import { useContext, useSyncExternalStore } from 'react';

import { PagePlaceContext } from './pagePlace';

const THRESHOLD = 100;
const never = () => () => {};

/** Whether the broker has scrolled past the top of the page. */
export function useIsScrolled() {
  const place = useContext(PagePlaceContext);
  return useSyncExternalStore(place?.subscribe ?? never, () => !!place && place.offset() >= THRESHOLD);
}
