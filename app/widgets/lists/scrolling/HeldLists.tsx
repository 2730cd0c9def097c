import { createContext, type ReactNode, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';

const HeldContext = createContext<boolean | undefined>(undefined);

type Props = { isHeld: boolean; children: ReactNode };

/** For lists within a scrolling page. While they are held, a finger on them scrolls the page. */
export const HeldLists = ({ isHeld, children }: Props) => (
  <HeldContext value={isHeld}>{children}</HeldContext>
);

/** Props for a list that may be held; `undefined` outside of `HeldLists`. */
export function useHeld() {
  const isHeld = useContext(HeldContext);
  return isHeld === undefined ? undefined : { scrollEnabled: !isHeld };
}

/** A scrolling view that is held like the lists. */
export const HeldScroll = (props: ScrollViewProps) => (
  <ScrollView {...props} {...useHeld()} nestedScrollEnabled scrollsToTop={false} />
);
