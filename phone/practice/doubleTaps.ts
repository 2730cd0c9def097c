const pressable = (target: EventTarget | null) => {
  const element = target as Element | null;
  return element?.closest('[tabindex]') ?? element;
};

/**
 * A phone's new screen takes no taps until it stands still. In a browser it is there at once, so that the second half
 * of a double tap would press what has just appeared under the finger.
 */
export function dropStrayTaps() {
  let last: Element | null = null;
  const onClick = (event: MouseEvent) => {
    const pressed = pressable(event.target);
    if (event.detail > 1 && pressed !== last) event.stopPropagation();
    else last = pressed;
  };
  document.addEventListener('click', onClick, { capture: true });
}
