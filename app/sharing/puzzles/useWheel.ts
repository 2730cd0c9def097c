import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Phones have no mouse wheel. */
export const useWheel = (_: (distance: number) => void): RefObject<React.ComponentRef<typeof View> | null> =>
  useRef(null);
