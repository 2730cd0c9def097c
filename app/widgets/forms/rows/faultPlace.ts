import { type ComponentRef, createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

import { type Fault, fieldsOf } from '../checks';

type Place = { fault?: Fault; page: RefObject<ComponentRef<typeof ScrollView> | null> };

/** What the last check of a page has found, so that the row of which it speaks comes into sight. */
export const FaultPlace = createContext<Place | null>(null);

/** Far enough from the top to leave the rows above readable, and clear of the toast in the middle. */
const ABOVE = 100;

/** For the view of a row: scrolls the page to it when a check speaks of its fields. */
export function useFaultPlace(row: object) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const { fault, page } = useContext(FaultPlace) ?? {};
  const isMeant = !!fault?.field && fieldsOf(row).includes(fault.field);
  useEffect(() => {
    const content = page?.current?.getInnerViewRef();
    if (isMeant && content)
      view.current?.measureLayout(content, (_left, top) => page?.current?.scrollTo({ y: top - ABOVE }));
  }, [fault, isMeant, page]);
  return view;
}
