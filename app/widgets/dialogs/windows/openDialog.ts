import type { ReactNode } from 'react';

import { listen } from '../../../core/events';
import { FADE } from './AppWindow';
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
 * Shows a dialog from any code, and answers what it was closed with, as a rule once it has gone. When the session ends it
 * goes without an answer: whoever asked has gone, too.
 */
export function openDialog<Answer>(
  draw: (visible: boolean, close: (answer: Answer) => void) => ReactNode,
  { isDue = false, answersAtOnce = false }: Options = {},
) {
  return new Promise<Answer>((settle) => {
    // A double tap opens one dialog, and only its first tap hears the answer.
    if (!isDue && Date.now() - openedAt < DOUBLE_TAP) return;
    openedAt = Date.now();

    const dialog = drawAbove(
      draw(true, (answer) => {
        openedAt = 0;
        dialog.redraw(draw(false, () => {}));
        if (answersAtOnce) settle(answer);
        setTimeout(() => {
          remove();
          settle(answer);
        }, FADE);
      }),
    );
    function remove() {
      stopHearing();
      dialog.remove();
    }
    const stopHearing = listen('sessionEnded', () => {
      openedAt = 0;
      remove();
    });
  });
}
