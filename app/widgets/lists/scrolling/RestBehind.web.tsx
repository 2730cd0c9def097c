import { Activity, type ReactNode, useContext } from 'react';

import { LaidOutContext } from '../../../core/navigation/navigators/Layers';

/**
 * In a browser everything on a screen behind another measures 0. A long list would take its rows
 * for flat, draw all of them and lose its place. So it is switched off until the screen is back.
 */
export const RestBehind = ({ children }: { children: ReactNode }) => (
  <Activity mode={useContext(LaidOutContext) ? 'visible' : 'hidden'}>{children}</Activity>
);

/**
 * Reports the scroll position once more. The list may have missed the end of a
 * scroll because another screen opened, and would lack the rows there.
 */
export function noticePlace(list: { getScrollableNode: () => HTMLElement }) {
  const scroller = list.getScrollableNode();
  if (scroller.scrollTop) scroller.dispatchEvent(new Event('scroll'));
}
