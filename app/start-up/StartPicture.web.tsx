import { useEffect } from 'react';

/** The web page shows this picture from the beginning, so it only has to be removed. */
export function StartPicture() {
  useEffect(() => () => document.getElementById('start')?.remove(), []);
  return null;
}
