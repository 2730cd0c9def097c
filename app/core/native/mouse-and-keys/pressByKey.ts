/** What browsers and our toolkit leave out: they press only buttons by Space, and links without an address by no key. */
const pressed: { [key: string]: string } = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=combobox], [role=menuitem]',
  Enter: '[role=link]',
};

let held: EventTarget | null = null;

function hold(event: KeyboardEvent) {
  const { key, target } = event;
  if (!pressed[key] || !(target as Element).matches(pressed[key])) return;
  held = target;
  // Space would scroll the page.
  event.preventDefault();
}

/** Only now, as buttons do: a key that is held down would go on to press what has just been opened. */
function release({ key, target }: KeyboardEvent) {
  if (pressed[key] && target === held) (target as HTMLElement).click();
  held = null;
}

/** How soon a second Enter follows if he has pressed twice for one thing, in ms. */
const SOON = 400;

/** The last Enter, as long as no other key has followed. */
let entered: { on: EventTarget | null; at: number } | undefined;

/**
 * An Enter that is held or pressed twice counts once, or it would answer the question that it has opened. Boxes of several
 * lines take it.
 */
function dropRepeated(event: KeyboardEvent) {
  const { key, repeat, target, timeStamp } = event;
  if (key !== 'Enter') {
    entered = undefined;
    return;
  }
  const isSame = entered?.on === target;
  const isDropped = repeat
    ? !isSame || !(target as Element).matches('textarea')
    : !!entered && !isSame && timeStamp - entered.at < SOON;
  if (isDropped) {
    event.stopPropagation();
    event.preventDefault();
  } else if (!repeat) entered = { on: target, at: timeStamp };
}

export function pressByKey() {
  window.addEventListener('keydown', dropRepeated, true);
  window.addEventListener('keydown', hold);
  window.addEventListener('keyup', release);
}
