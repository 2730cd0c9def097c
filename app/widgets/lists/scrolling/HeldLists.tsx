import { createContext, type ReactNode, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';

type Hold = {
  isHeld: boolean;
  /** Called when a finger begins to scroll one of the lists. */
  onPull: () => void;
  /** Called when it lets go, with the place of that list: less than 0 above its top. */
  onLetGo: (offset: number) => void;
};

const HeldContext = createContext<Hold | undefined>(undefined);

/** For lists within a scrolling page. While they are held, a finger on them scrolls the page. */
export const HeldLists = ({ children, ...hold }: Hold & { children: ReactNode }) => (
  <HeldContext value={hold}>{children}</HeldContext>
);

/** Props for a list that may be held; `undefined` outside of `HeldLists`. */
export function useHeld(): ScrollViewProps | undefined {
  const hold = useContext(HeldContext);
  return (
    hold && {
      scrollEnabled: !hold.isHeld,
      onScrollBeginDrag: hold.onPull,
      onScrollEndDrag: ({ nativeEvent }) => hold.onLetGo(nativeEvent.contentOffset.y),
    }
  );
}

/** A scrolling view that is held like the lists. */
export const HeldScroll = (props: ScrollViewProps) => (
  <ScrollView {...props} {...useHeld()} nestedScrollEnabled scrollsToTop={false} />
);
