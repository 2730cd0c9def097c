import { type ComponentRef, createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, type View } from 'react-native';

import { type Fault, fieldsOf } from '../checks';

type Place = { fault?: Fault; page: RefObject<ComponentRef<typeof ScrollView> | null> };

/** The result of a page's last checks, for the row that has to scroll into view. */
export const FaultPlace = createContext<Place | null>(null);

/**
 * In points: leaves the rows above readable, and keeps clear of the toast in the middle. That stands higher above a
 * keyboard.
 */
const above = () => (Keyboard.isVisible() ? 10 : 100);

/** Returns a ref for the view of a row. The page scrolls there if a check of the row's fields fails. */
export function useFaultPlace(row: object) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const { fault, page } = useContext(FaultPlace) ?? {};
  const isMeant = !!fault?.field && fieldsOf(row).includes(fault.field);
  useEffect(() => {
    const content = page?.current?.getInnerViewRef();
    if (isMeant && content)
      view.current?.measureLayout(content, (_left, top) => page?.current?.scrollTo({ y: top - above() }));
  }, [fault, isMeant, page]);
  return view;
}
