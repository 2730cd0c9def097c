import type { Handset } from '../Handset.ts';
import type { View } from '../View.ts';

/** With its row of suggestions for pinyin. */
const HEIGHT = 300;

/** The keyboard opens for the text box that has the focus, and stays until the app or the broker closes it. */
export function openKeyboard({ system, size, emit, later, screen }: Handset) {
  const isIOS = system === 'ios';
  let focused: View | undefined;
  let letters = 0;

  function move(height: number) {
    keyboard.height = height;
    const at = (screenY: number) => ({ screenX: 0, screenY, width: size.width, height: HEIGHT });
    const event = {
      duration: isIOS ? 250 : 0,
      easing: 'keyboard',
      startCoordinates: at(size.height - HEIGHT + height),
      endCoordinates: at(size.height - height),
    };
    const change = height ? 'Show' : 'Hide';
    // Only iPhones tell it before.
    if (isIOS) for (const name of ['keyboardWillChangeFrame', `keyboardWill${change}`]) emit(name, event);
    emit(`keyboardDid${change}`, event);
  }

  function leave() {
    if (!focused) return;
    screen.tell(focused, 'topEndEditing', { target: focused.tag });
    screen.tell(focused, 'topBlur', { target: focused.tag });
    focused = undefined;
  }

  const keyboard = {
    height: 0,
    get focused() {
      return focused;
    },
    focus(view: View) {
      if (focused?.tag === view.tag) return;
      leave();
      focused = view;
      screen.tell(view, 'topFocus', { target: view.tag });
      if (!keyboard.height) move(HEIGHT);
    },
    /** Leaving one box for another one, the keyboard stays. */
    blur(view = focused) {
      if (!view || view.tag !== focused?.tag) return;
      leave();
      later(() => focused || move(0));
    },
    /** A box that goes takes its keyboard along. */
    follow(isThere: (view: View) => boolean) {
      if (!focused || isThere(focused)) return;
      focused = undefined;
      later(() => focused || move(0));
    },
    /** Puts this text in the place of all that stands in the box. */
    type(text: string) {
      if (!focused) throw new Error('No text box has the focus.');
      screen.tell(focused, 'topChange', { target: focused.tag, text, eventCount: ++letters });
    },
  };
  return keyboard;
}
