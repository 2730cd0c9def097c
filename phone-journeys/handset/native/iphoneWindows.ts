import type { Handset } from '../Handset.ts';
import { isWindow, type View } from '../View.ts';

/** In ms: how long a window moves. One that doesn't still opens with the next frame. */
const MOVE = 350;
const FRAME = 20;

type Window = {
  /** What it says, for messages. */
  text: string;
  state: 'opening' | 'shown' | 'closing' | 'gone' | 'lost';
  below?: Window;
  above?: Window;
  isStuck?: boolean;
};
/** React Native's `Modal`, which stays when its window goes. */
type Modal = { view: View; isOpen: boolean; window?: Window };

const isAnimated = ({ props }: View) => (props.animationType ?? 'none') !== 'none';
const wordsIn = (view: View): string[] =>
  view.name === 'RCTRawText' ? [String(view.props.text ?? '')] : view.children.flatMap(wordsIn);
const named = ({ text }: Window) => `“${text || 'without a text'}”`;

/**
 * An iPhone's rules for windows: each carries one other, and what is refused while one moves is never tried again
 * (`RCTModalHostViewComponentView.mm`). Androids forgive all of this.
 */
export function iphoneWindows({ later, note, screen }: Pick<Handset, 'later' | 'note' | 'screen'>) {
  const ground: Window = { text: 'app', state: 'shown' };
  const modals = new Map<number, Modal>();

  function open(modal: Modal, below: Window) {
    const text = wordsIn(modal.view).join(' ').trim().slice(0, 30);
    const window: Window = { text, below, state: 'opening' };
    modal.window = window;
    if (below.above || !['opening', 'shown'].includes(below.state)) {
      window.state = 'lost';
      const reason = below.above ? `${named(below.above)} stands there` : 'the one below is closing';
      return note(`an iPhone never shows the window ${named(window)}: ${reason}`);
    }
    below.above = window;
    const shown = () => {
      if (window.state === 'opening') window.state = 'shown';
      if (window.state === 'shown') screen.tell(modal.view, 'topShow');
    };
    later(shown, isAnimated(modal.view) ? MOVE : FRAME);
  }

  function close({ view, window }: Modal) {
    if (!window || window.state === 'gone' || window.state === 'lost') return;
    // iOS closes what stands on a window in place of itself.
    const leaving = window.above ?? window;
    if (leaving !== window || leaving.state === 'opening') {
      window.isStuck = true;
      const reason = leaving === window ? 'while it still opened' : 'before the one above it';
      note(`an iPhone is frozen behind the window ${named(window)}: it was closed ${reason}`);
      if (leaving === window) return;
    }
    const end = () => {
      leaving.state = 'gone';
      if (leaving.below?.above === leaving) leaving.below.above = undefined;
      screen.tell(view, 'topDismiss');
    };
    if (!isAnimated(view)) return end();
    leaving.state = 'closing';
    later(end, MOVE);
  }

  function toggle(modal: Modal, isOpen: boolean, below: Window = ground) {
    if (modal.isOpen === isOpen) return;
    modal.isOpen = isOpen;
    if (isOpen) open(modal, below);
    else close(modal);
  }

  return {
    /** Called with all views after each change. */
    follow(views: View[]) {
      const now = new Map<number, { view: View; outer?: number }>();
      const gather = (view: View, outer?: number) => {
        if (isWindow(view)) now.set(view.tag, { view, outer });
        view.children.forEach((child) => gather(child, isWindow(view) ? view.tag : outer));
      };
      views.forEach((view) => gather(view));

      // React Native takes away the inner ones first, then changes the others from the outside in.
      for (const [tag, modal] of [...modals].reverse()) {
        if (now.has(tag)) continue;
        modals.delete(tag);
        toggle(modal, false);
      }
      for (const [tag, { view }] of now) {
        const modal = modals.get(tag);
        if (!modal) modals.set(tag, { view, isOpen: false });
        else modal.view = view;
        if (!view.props.visible) toggle(modals.get(tag)!, false);
      }
      for (const [tag, { view, outer }] of now)
        if (view.props.visible) toggle(modals.get(tag)!, true, modals.get(outer ?? 0)?.window);
    },

    pressBack: () => false,
    opensKeyboard: () => true,

    isHidden: ({ tag }: View) => /opening|gone|lost/.test(modals.get(tag)?.window?.state ?? ''),

    /** An invisible window takes all touches. */
    isFrozen() {
      for (let window = ground.above; window; window = window.above) if (window.isStuck) return true;
      return false;
    },
  };
}
