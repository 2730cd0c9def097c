import { useEffect } from 'react';

/**
 * Replaces `expo-image` and `CapturedImage`, which never load a picture in a test, and reports every picture as
 * loaded at once.
 */
export const Image = Object.assign(
  function Image({ onLoad, source }: { onLoad?: () => void; source: unknown }) {
    'use no memo';
    useEffect(() => onLoad?.(), [onLoad, source]);
    return null;
  },
  { prefetch: jest.fn(async () => true), configureCache() {} },
);

export { Image as CapturedImage };
