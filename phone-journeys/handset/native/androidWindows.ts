import type { Handset } from '../Handset.ts';
import { isWindow, type View } from '../View.ts';

/** In ms: how long a window waits for the focus after it has opened, or after the one above it has gone. */
const FOCUS = 50;

const windowsIn = (view: View): View[] => [
  ...(isWindow(view) ? [view] : []),
  ...view.children.flatMap(windowsIn),
];

/**
 * An Android's rule for windows: the keyboard opens only where the focus is. What asks for it before gets none, and
 * React Native asks once (`ReactModalHostView.kt`, `ReactEditText.kt`).
 */
export function androidWindows({ later, screen }: Pick<Handset, 'later' | 'screen'>) {
  const known = new Set<number>();
  let front: View | undefined;
  let hasFocus = true;

  return {
    follow(views: View[]) {
      const last = views.flatMap(windowsIn).at(-1);
      if (last?.tag === front?.tag) return;
      front = last;
      hasFocus = false;
      later(() => (hasFocus ||= last === front), FOCUS);
      if (!last || known.has(last.tag)) return;
      known.add(last.tag);
      later(() => screen.tell(last, 'topShow'));
    },
    /** The window in front gets the back key, and the app below hears nothing of it. */
    pressBack() {
      if (front) screen.tell(front, 'topRequestClose');
      return !!front;
    },
    opensKeyboard: () => hasFocus,
    isHidden: () => false,
    isFrozen: () => false,
  };
}
