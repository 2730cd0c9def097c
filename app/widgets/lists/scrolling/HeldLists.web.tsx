/*
 * Holds the lists within a scrolling page by a style: the wrapper gets a class while `isHeld`, and
 * the rule stops those scrollers below it that `useHeld` has marked.
 */
import { createContext, type ReactNode, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';

const InPageContext = createContext(false);

type Props = { isHeld: boolean; children: ReactNode };

/**
 * In a browser a style holds the lists: with `scrollEnabled={false}` they would
 * keep the finger from the page, too.
 */
export const HeldLists = ({ isHeld, children }: Props) => (
  <InPageContext value={true}>
    <style href="held-lists" precedence="default">
      {'.held-lists [data-held] { overflow-y: hidden !important; }'}
    </style>
    <div className={isHeld ? 'held-lists' : ''} style={box}>
      {children}
    </div>
  </InPageContext>
);

const box = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;

/**
 * Becomes the attribute `data-held`. The rule asks only whether it is there, so a list keeps it
 * even while it may scroll.
 */
const marked = { dataSet: { held: '' } };
export const useHeld = () => (useContext(InPageContext) ? marked : undefined);

export const HeldScroll = (props: ScrollViewProps) => <ScrollView {...props} {...useHeld()} />;
