import { useEffect } from 'react';

/** In place of `expo-image`, which never loads a picture in a test: here they are there at once. */
export const Image = Object.assign(
  function Image({ onLoad, source }: { onLoad?: () => void; source: unknown }) {
    'use no memo';
    useEffect(() => onLoad?.(), [onLoad, source]);
    return null;
  },
  { prefetch: jest.fn(async () => true) },
);
