import type { CSSProperties, ReactNode } from 'react';

// Older browsers don't know it, and draw the children below the windows.
const show = (layer: HTMLElement | null) => layer?.showPopover?.();

/** Draws its children above every window of the app and the phone, also above those that open later. */
export const AboveWindows = ({ children }: { children: ReactNode }) => (
  <div popover="manual" ref={show} style={bare}>
    {children}
  </div>
);

const bare: CSSProperties = {
  inset: 0,
  width: 'auto',
  height: 'auto',
  padding: 0,
  border: 0,
  background: 'none',
  pointerEvents: 'none',
};
