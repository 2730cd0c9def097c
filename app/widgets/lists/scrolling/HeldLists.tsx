import { createContext, type ReactNode, useContext } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

const HeldContext = createContext<boolean | undefined>(undefined);

type Props = { isHeld: boolean; children: ReactNode };

/** Lists that stand in a page. While they are held, a finger on them moves the page. */
export const HeldLists = ({ isHeld, children }: Props) => (
  <HeldContext value={isHeld}>{children}</HeldContext>
);

/** What a list needs that may be held; `undefined` for one that doesn't stand in a page. */
export function useHeld() {
  const isHeld = useContext(HeldContext);
  return isHeld === undefined ? undefined : { scrollEnabled: !isHeld };
}

/** For other content that scrolls in such a page. */
export const HeldScroll = (props: ScrollViewProps) => (
  <ScrollView {...props} {...useHeld()} nestedScrollEnabled />
);
