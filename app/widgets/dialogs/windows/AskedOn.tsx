import { type ReactNode, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { frontScreen, isInFront, isStillOpen } from '../../../core/navigation/frontScreen';
import { navigationRef } from '../../../core/navigation/navigation';
import { AskerContext } from '../../page/front/useIsFront';

const subscribe = (changed: () => void) => navigationRef.addListener('state', changed);

/** Ties what any code draws to the screen that is in front by then: it goes behind with it, and closes with it. */
export function AskedOn({ onClosed, children }: { onClosed: () => void; children: ReactNode }) {
  // Not before it is drawn: whoever asks may still be closing a screen.
  const [screen] = useState(frontScreen);
  const isFront = useSyncExternalStore(subscribe, () => !screen || isInFront(screen));

  const end = useEffectEvent(onClosed);
  useEffect(() => {
    if (!screen || isFront) return;
    const endWithScreen = () => isStillOpen(screen) || end();
    endWithScreen();
    return subscribe(endWithScreen);
  }, [screen, isFront]);

  return <AskerContext value={isFront}>{children}</AskerContext>;
}
