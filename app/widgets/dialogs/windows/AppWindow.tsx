import { type ReactNode, useDeferredValue, useEffect, useId, useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import { useIsFrontScreen } from '../../page/front/useIsFront';
import { addWindow, coverOf, keepWindow } from './openWindows';
import { WindowFront } from './WindowFront';

/** How long a window takes to fade. An iPhone opens none while another is fading, so there they close at once. */
export const FADE = isIOS ? 0 : 250;

type Props = {
  visible: boolean;
  /** The hardware back key. Without it the key does nothing while the window is open. */
  onBack?: () => void;
  children?: ReactNode;
};

/**
 * A see-through window above the whole app, in which everything stands that covers the screens. It hides when another
 * screen opens over the one that it belongs to, and is there again when the broker comes back.
 */
export function AppWindow({ visible: isWanted, onBack, children }: Props) {
  const id = useId();
  const isFront = useIsFrontScreen();
  const visible = isWanted && isFront;
  const [isThere, setIsThere] = useState(visible);
  if (visible && !isThere) setIsThere(true);

  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setIsThere(false), FADE);
    return () => clearTimeout(timer);
  }, [visible]);

  // Opens one render later: the same change may be closing the window before it.
  const isOpen = useDeferredValue(visible, false) && visible;
  useLayoutEffect(() => {
    if (isOpen) return addWindow(id);
    if (isWanted) return keepWindow(id);
  }, [id, isOpen, isWanted]);

  function pressBack() {
    const cover = coverOf(id);
    if (cover) cover.onBack?.();
    else onBack?.();
    return true;
  }
  // Once open, the window gets the key from the phone. Until then the screen below would.
  useHardwareBack(pressBack, visible);

  if (!isThere) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isOpen}
      animationType={isIOS && !isOpen ? 'none' : 'fade'}
      onRequestClose={() => void pressBack()}
    >
      {children}
      <WindowFront id={id} />
    </Modal>
  );
}
