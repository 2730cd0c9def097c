import { useEffect } from 'react';

/** The page itself has shown the picture from the beginning. The first screen covers it. */
export function StartPicture() {
  useEffect(() => () => document.getElementById('start')?.remove(), []);
  return null;
}
