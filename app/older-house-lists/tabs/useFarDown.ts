import { useState } from 'react';

// In points. With less between them, the page would go back and forth with the finger.
const FAR = 235;
const NEAR = 100;

/** Whether the broker has left the beginning of the page that is shown. A page that he turns to begins anew. */
export function useFarDown<Key>(shown: Key) {
  const [place, setPlace] = useState({ shown, isFar: false });
  if (place.shown !== shown) setPlace({ shown, isFar: false });

  /** For the list on a page: hears where it stands. */
  const follow = (page: Key) => (offset: number) =>
    setPlace((old) => {
      const isFar = old.isFar ? offset >= NEAR : offset > FAR;
      return page !== old.shown || isFar === old.isFar ? old : { ...old, isFar };
    });

  return { isFar: place.isFar, follow };
}
