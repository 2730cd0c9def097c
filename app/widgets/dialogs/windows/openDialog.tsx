import type { ReactNode } from 'react';

import { listen } from '../../../core/events';
import { FADE } from './AppWindow';
import { AskedOn } from './AskedOn';
import { drawAbove } from './openWindows';

const DOUBLE_TAP = 400;
let openedAt = 0;

type Options = {
  /** Opened by the app and not by a tap, perhaps right after another dialog: it isn't taken for a double tap. */
  isDue?: boolean;
  /** Answers before the dialog has gone. For answers that open nothing. */
  answersAtOnce?: boolean;
};

/**
 * Shows a dialog from any code, and answers what it was closed with, as a rule once it has gone. It belongs to the screen
 * in front: another screen covers it, and when its own closes or the session ends it goes without an answer. Whoever has
 * waited for something before he asks makes sure with `backAt` that the broker is still there.
 */
export function openDialog<Answer>(
  draw: (visible: boolean, close: (answer: Answer) => void) => ReactNode,
  { isDue = false, answersAtOnce = false }: Options = {},
) {
  return new Promise<Answer>((settle) => {
    // A double tap opens one dialog, and only its first tap hears the answer.
    if (!isDue && Date.now() - openedAt < DOUBLE_TAP) return;
    openedAt = Date.now();

    const drawn = (visible: boolean) => <AskedOn onClosed={drop}>{draw(visible, close)}</AskedOn>;
    const dialog = drawAbove(drawn(true));
    let isAnswered = false;

    function close(answer: Answer) {
      if (isAnswered) return;
      isAnswered = true;
      openedAt = 0;
      dialog.redraw(drawn(false));
      if (answersAtOnce) settle(answer);
      setTimeout(() => {
        remove();
        settle(answer);
      }, FADE);
    }
    function drop() {
      openedAt = 0;
      remove();
    }
    function remove() {
      stopHearing();
      dialog.remove();
    }
    const stopHearing = listen('sessionEnded', drop);
  });
}
