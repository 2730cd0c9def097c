import type { RefObject } from 'react';
import type { View } from 'react-native';

type UseArrowKeys = (
  pages: RefObject<React.ComponentRef<typeof View> | null>,
  turn: (step: 1 | -1) => void,
) => void;

/** Turns pages by ← and →. Phones have neither. */
export const useArrowKeys: UseArrowKeys = () => {};
