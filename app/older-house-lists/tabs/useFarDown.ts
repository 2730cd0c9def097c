import { useState } from 'react';

// Scroll offsets in points. If they were closer, the tabs would flicker under the finger.
const FAR = 235;
const NEAR = 100;

/** Whether the list on screen is scrolled far down. Each page starts at its top. */
export function useFarDown<Key>(shown: Key) {
  const [place, setPlace] = useState({ shown, isFar: false });
  if (place.shown !== shown) setPlace({ shown, isFar: false });

  /** Takes the scroll offset of the list on a page. */
  const follow = (page: Key) => (offset: number) =>
    setPlace((old) => {
      const isFar = old.isFar ? offset >= NEAR : offset > FAR;
      return page !== old.shown || isFar === old.isFar ? old : { ...old, isFar };
    });

  return { isFar: place.isFar, follow };
}
