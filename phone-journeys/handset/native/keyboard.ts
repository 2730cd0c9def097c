import type { Handset } from '../Handset.ts';
import { inputOf } from '../layout/lines.ts';
import type { View } from '../View.ts';

/** With its row of suggestions for pinyin. */
const HEIGHT = 300;
/** In ms: how long an iPhone's takes to open or close. */
const MOVE = 250;

/** The keyboard opens for the text box that has the focus, and stays until the app or the broker closes it. */
export function openKeyboard({ system, size, emit, later, note, screen, windows }: Handset) {
  const isIOS = system === 'ios';
  let focused: View | undefined;
  /** The app has just asked it to give up the focus. */
  let isLeaving = false;
  let letters = 0;
  /** What stands in the box while a Chinese word is being written there. */
  let unfinished: string | undefined;
  /** What stands in the box with the focus, until the app changes it. */
  let written = '';
  /** What becomes of a dictated text once he leaves the box. */
  let correction: string | undefined;
  /** How many signs stand behind the cursor of each box. They stay behind it when the text changes. */
  const behind = new Map<number, number>();

  function textIn(view: View) {
    const { text, isHint } = inputOf(screen.now(view));
    return isHint ? '' : text;
  }
  const cursorIn = (view: View) => Math.max(0, textIn(view).length - (behind.get(view.tag) ?? 0));

  function move(height: number) {
    keyboard.height = height;
    const at = (screenY: number) => ({ screenX: 0, screenY, width: size.width, height: HEIGHT });
    const event = {
      duration: isIOS ? MOVE : 0,
      easing: 'keyboard',
      startCoordinates: at(size.height - HEIGHT + height),
      endCoordinates: at(size.height - height),
    };
    const change = height ? 'Show' : 'Hide';
    // Only iPhones tell it before.
    if (isIOS) for (const name of ['keyboardWillChangeFrame', `keyboardWill${change}`]) emit(name, event);
    if (isIOS) later(() => emit(`keyboardDid${change}`, event), MOVE);
    else emit(`keyboardDid${change}`, event);
  }

  /** A single line has no line breaks there, and unfinished letters no common blanks. */
  function asOnIPhones(text: string, isUnfinished: boolean) {
    const line = focused!.props.multiline ? text : text.replaceAll('\n', ' ');
    return isUnfinished ? line.replaceAll(' ', '\u2006') : line;
  }

  function write(text: string) {
    written = text;
    screen.tell(focused!, 'topChange', { target: focused!.tag, text, eventCount: ++letters });
  }

  function leave() {
    if (!focused) return;
    isLeaving = false;
    unfinished = undefined;
    if (correction !== undefined) write(correction);
    correction = undefined;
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
      if (focused?.tag !== view.tag) {
        leave();
        focused = view;
        written = textIn(view);
        // An Android leaves the cursor where it last stood.
        if (isIOS) behind.delete(view.tag);
        screen.tell(view, 'topFocus', { target: view.tag });
        if (!isIOS) screen.bringInSight(view);
      }
      if (!keyboard.height && windows.opensKeyboard()) move(HEIGHT);
    },
    /** By the back key. The box keeps the focus. */
    hide: () => move(0),
    /** Leaving one box for another one, the keyboard stays. */
    blur(view = focused) {
      if (!view || view.tag !== focused?.tag) return;
      leave();
      later(() => focused || move(0));
    },
    /** The app has the box left a moment later, and may cover it meanwhile. */
    blurSoon(view: View) {
      if (view.tag !== focused?.tag) return;
      isLeaving = true;
      later(() => keyboard.blur(view));
    },
    /** A box that goes takes its keyboard along. */
    follow(isThere: (view: View) => boolean) {
      if (!focused || isLeaving || isThere(focused)) return;
      focused = undefined;
      correction = undefined;
      later(() => focused || move(0));
    },
    /** Puts this text in the place of all that stands in the box. The letters of a Chinese word come before it. */
    type(text: string, isUnfinished = false) {
      if (!focused || !keyboard.height) throw new Error('No keyboard is open.');
      const { maxLength = Infinity } = focused.props as { maxLength?: number };
      if (isIOS && isUnfinished && text.length > maxLength)
        note(`An iPhone ends the word in “${text}”: too long.`);
      const signs = isIOS ? asOnIPhones(text, isUnfinished) : text;
      unfinished = isUnfinished ? signs : undefined;
      // A limited box takes no more than fits, before the app hears of it.
      write(signs.slice(0, maxLength));
    },
    /** Corrects what he has dictated as soon as he leaves the box. */
    correctLater(text: string) {
      correction = text;
    },
    /** Types where the cursor stands. */
    press(signs: string) {
      if (!focused) throw new Error('No box has the focus.');
      const text = textIn(focused);
      const at = cursorIn(focused);
      keyboard.type(text.slice(0, at) + signs + text.slice(at));
    },
    cursorIn,
    /** The app puts the cursor there, or a finger in the open box. */
    putCursor(at: number, view = focused) {
      if (view) behind.set(view.tag, Math.max(0, textIn(view).length - at));
    },
    /** The app puts another text into the box. */
    rewrite(view: View, text: string) {
      if (unfinished !== undefined && text !== unfinished)
        note(`The app ends the word in “${unfinished}”: it writes “${text}”.`);
      if (view.tag !== focused?.tag) return;
      const at = written.length - (behind.get(view.tag) ?? 0);
      // An Android's keeps its relative place (`SpannableStringBuilder.replace`).
      if (!isIOS && at > 0) keyboard.putCursor(Math.floor((at * text.length) / written.length), view);
      written = text;
    },
  };
  return keyboard;
}
