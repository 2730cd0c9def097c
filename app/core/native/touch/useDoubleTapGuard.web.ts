import { useEffect } from 'react';

import { forgetTouch, isHeldTouch, isLatestStray, isStrayTouch } from './doubleTaps';

/** The button at this place; null for plain text, and for pictures that only react to gestures. */
const buttonAt = (target: EventTarget | null) => (target as Element).closest('[tabindex]');

function begin({ target, clientX: x, clientY: y, timeStamp: time }: MouseEvent, isSecond?: boolean) {
  if (!isHeldTouch(target)) isStrayTouch({ x, y, time, on: buttonAt(target) }, Object.is, isSecond);
  // The next click of a mouse may be counted as its second half.
  else if (isSecond === false) forgetTouch();
}

let isMouse = false;
/** A finger that scrolls clicks nothing, nor does one that stops a rolling list. */
let hasClicked = false;

function onPointerDown(event: PointerEvent) {
  isMouse = event.pointerType === 'mouse';
  if (isMouse || !event.isPrimary) return;
  if (!hasClicked) forgetTouch();
  hasClicked = false;
  begin(event);
}

function onMouseDown(event: MouseEvent) {
  // For a mouse, `detail` counts the clicks of a double click, at the speed that is
  // set on the computer. For a thumb it doesn't.
  if (isMouse) begin(event, event.detail > 1);
  drop(event);
}

function onClick(event: MouseEvent) {
  hasClicked = true;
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
  touchstart: drop,
  mousedown: onMouseDown,
  click: onClick,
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
