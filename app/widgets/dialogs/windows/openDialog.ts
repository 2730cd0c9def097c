import type { ReactNode } from 'react';

import { FADE } from './AppWindow';
import { drawAbove } from './openWindows';

/** Shows a dialog from any code, and answers what it was closed with as soon as it has gone. */
export const openDialog = <Answer>(draw: (visible: boolean, close: (answer: Answer) => void) => ReactNode) =>
  new Promise<Answer>((settle) => {
    const dialog = drawAbove(
      draw(true, (answer) => {
        dialog.redraw(draw(false, () => {}));
        setTimeout(() => {
          dialog.remove();
          settle(answer);
        }, FADE);
      }),
    );
  });
