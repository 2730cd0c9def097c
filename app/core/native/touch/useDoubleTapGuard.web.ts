import { useEffect } from 'react';

import { endTouch, isLatestStray, isStrayTouch } from './doubleTaps';

/** The button at this place; null for plain text, and for pictures that only react to gestures. */
const buttonAt = (target: EventTarget | null) => (target as Element).closest('[tabindex]');

const placeOf = ({ clientX, clientY }: MouseEvent) => ({ x: clientX, y: clientY });

function begin(event: MouseEvent, isSecond?: boolean) {
  const touch = { ...placeOf(event), time: event.timeStamp, on: buttonAt(event.target) };
  isStrayTouch(touch, Object.is, isSecond);
}

let isMouse = false;

function onPointerDown(event: PointerEvent) {
  isMouse = event.pointerType === 'mouse';
  if (!isMouse && event.isPrimary) begin(event);
}

function onMouseDown(event: MouseEvent) {
  // For a mouse, `detail` counts the clicks of a double click, at the speed that is
  // set on the computer. For a thumb it doesn't.
  if (isMouse) begin(event, event.detail > 1);
  drop(event);
}

function drop(event: UIEvent) {
  const isFromKeyboard = event.type === 'click' && !event.detail;
  if (!isLatestStray() || isFromKeyboard) return;
  event.stopPropagation();
  // Keeps it from focusing a text box. But it may still become a scroll.
  if (event.type !== 'touchstart') event.preventDefault();
}

const listeners = Object.entries({
  pointerdown: onPointerDown,
  pointercancel: (event: PointerEvent) => endTouch(placeOf(event)),
  touchstart: drop,
  mousedown: onMouseDown,
  click: drop,
}) as [string, (event: Event) => void][];

/**
 * In browsers buttons react to clicks, and no view can take a click from another.
 * So the document stops stray ones first.
 */
export function useDoubleTapGuard() {
  useEffect(() => {
    for (const [type, listener] of listeners) document.addEventListener(type, listener, true);
    return () => {
      for (const [type, listener] of listeners) document.removeEventListener(type, listener, true);
    };
  }, []);
  return {};
}
