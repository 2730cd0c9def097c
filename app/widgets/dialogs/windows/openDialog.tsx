import type { ReactNode } from 'react';

import { listen } from '../../../core/events';
import { takeTap } from '../../../core/native/touch/doubleTaps';
import { AskedOn } from './AskedOn';
import { drawAbove } from './openWindows';
import { FADE, whenStill } from './windowTurns';

type Options = {
  /** Opened by the app and not by a tap. */
  isDue?: boolean;
  /** Resolves before the dialog has faded. For answers that open nothing. */
  answersAtOnce?: boolean;
  /** It tells something and asks nothing. */
  isNotice?: boolean;
};

/**
 * Shows a dialog from any code, and resolves with what it was closed with, by default once
 * it has faded. It belongs to the screen in front: it is hidden when another screen covers
 * that one. When that screen closes or the session ends, it closes and never resolves. After
 * waiting for something, call `backAt` first to make sure that the broker is still there.
 */
export function openDialog<Answer>(
  draw: (visible: boolean, close: (answer: Answer) => void) => ReactNode,
  { isDue = false, answersAtOnce = false, isNotice }: Options = {},
) {
  return new Promise<Answer>((settle) => {
    // A double tap opens only one dialog, and the second call never resolves.
    if (!isDue && !takeTap()) return;

    const drawn = (visible: boolean) => (
      <AskedOn onClosed={remove} isNotice={isNotice}>
        {draw(visible, close)}
      </AskedOn>
    );
    const dialog = drawAbove(drawn(true));
    let isAnswered = false;

    function close(answer: Answer) {
      if (isAnswered) return;
      isAnswered = true;
      dialog.redraw(drawn(false));
      if (answersAtOnce) settle(answer);
      setTimeout(() => whenStill(end), FADE);
      function end() {
        remove();
        settle(answer);
      }
    }
    function remove() {
      stopHearing();
      dialog.remove();
    }
    const stopHearing = listen('sessionEnded', remove);
  });
}
