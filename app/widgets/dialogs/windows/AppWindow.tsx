import { type ReactNode, useDeferredValue, useEffect, useId, useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { isIOS } from '../../../core/native/platform';
import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import { useIsFrontScreen } from '../../page/front/useIsFront';
import { nameDialog } from './nameDialog';
import { addWindow, coverOf, keepWindow } from './openWindows';
import { WindowFront } from './WindowFront';

/** How long a window takes to fade, in ms. An iPhone opens no window while another fades, so there it is 0. */
export const FADE = isIOS ? 0 : 250;

type Props = {
  visible: boolean;
  /** The hardware back key. Without it the key does nothing while the window is open. */
  onBack?: () => void;
  children?: ReactNode;
};

/**
 * A transparent window above the whole app; all dialogs and sheets stand in one. It
 * hides while another screen covers its own, and shows again when the broker comes back.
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

  // Opens one render later, because the same change may be closing the window before it.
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
  // An open window gets the back key from the phone. While it is opening, the screen below would get it.
  useHardwareBack(pressBack, visible);

  if (!isThere) return null;
  return (
    <Modal
      ref={(window: unknown) => nameDialog(window, id)}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isOpen}
      animationType={isIOS && !isOpen ? 'none' : 'fade'}
      onRequestClose={() => void pressBack()}
    >
      <GestureHandlerRootView>{children}</GestureHandlerRootView>
      <WindowFront id={id} />
    </Modal>
  );
}
