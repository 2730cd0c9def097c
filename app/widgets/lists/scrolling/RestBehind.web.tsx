import { Activity, type ReactNode, useContext } from 'react';

import { LaidOutContext } from '../../../core/navigation/navigators/Layers';

/**
 * In a browser a screen that lies behind another has no measures. A long list would take its rows for flat, draw all
 * of them and lose its place. So it rests until the screen is back.
 */
export const RestBehind = ({ children }: { children: ReactNode }) => (
  <Activity mode={useContext(LaidOutContext) ? 'visible' : 'hidden'}>{children}</Activity>
);

/** The end of a scroll may have gone unnoticed because another screen had opened. Its rows would be missing. */
export function noticePlace(list: { getScrollableNode: () => HTMLElement }) {
  const scroller = list.getScrollableNode();
  if (scroller.scrollTop) scroller.dispatchEvent(new Event('scroll'));
}
