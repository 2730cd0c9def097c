import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

import { isAppClosing } from '../../../core/native/appWindow';
import { frontScreen, isInFront, isStillOpen, onFront } from '../../../core/navigation/frontScreen';
import { AskerContext } from '../../page/front/useIsFront';

type Props = { onClosed: () => void; isNotice?: boolean; children: ReactNode };

/**
 * Ties a dialog from `openDialog` to the screen that was in front when it opened:
 * it is hidden with that screen, and closed with it.
 */
export function AskedOn({ onClosed, isNotice, children }: Props) {
  // Read when the dialog is drawn, and not earlier: the code that opens it may still be closing a screen.
  const [screen] = useState(frontScreen);
  const isFront = useSyncExternalStore(onFront, () => !screen || isInFront(screen));

  const end = useEffectEvent(onClosed);
  useEffect(() => {
    if (!screen || isFront) return;
    const endWithScreen = () => isStillOpen(screen) || end();
    endWithScreen();
    return onFront(endWithScreen);
  }, [screen, isFront]);
  // An Android that draws the app anew closes all screens. Nobody is left for an answer, but a notice can be read.
  useLayoutEffect(() => () => void (isAppClosing() && !isNotice && end()), [isNotice]);

  return <AskerContext value={isFront}>{children}</AskerContext>;
}
