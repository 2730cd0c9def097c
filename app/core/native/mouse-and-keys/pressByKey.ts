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

export function pressByKey() {
  window.addEventListener('keydown', hold);
  window.addEventListener('keyup', release);
}
