import type { ReactNode } from 'react';

import { listen } from '../../../core/events';
import { FADE } from './AppWindow';
import { AskedOn } from './AskedOn';
import { drawAbove } from './openWindows';

const DOUBLE_TAP = 400;
let openedAt = 0;

type Options = {
  /** Opened by the app and not by a tap, perhaps right after another dialog. It opens even so soon. */
  isDue?: boolean;
  /** Resolves before the dialog has faded. For answers that open nothing. */
  answersAtOnce?: boolean;
};

/**
 * Shows a dialog from any code, and resolves with what it was closed with, by default once
 * it has faded. It belongs to the screen in front: it is hidden when another screen covers
 * that one. When that screen closes or the session ends, it closes and never resolves. After
 * waiting for something, call `backAt` first to make sure that the broker is still there.
 */
export function openDialog<Answer>(
  draw: (visible: boolean, close: (answer: Answer) => void) => ReactNode,
  { isDue = false, answersAtOnce = false }: Options = {},
) {
  return new Promise<Answer>((settle) => {
    // A double tap opens only one dialog, and the second call never resolves.
    if (!isDue && Date.now() - openedAt < DOUBLE_TAP) return;
    // A dialog that the app opens doesn't count: a tap may ask for one at the same moment.
    if (!isDue) openedAt = Date.now();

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
