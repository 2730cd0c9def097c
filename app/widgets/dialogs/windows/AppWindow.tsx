import {
  createContext,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Animated, Modal, StatusBar, StyleSheet, type ViewProps } from 'react-native';

import { isAndroid, isIOS } from '../../../core/native/platform';
import { GestureRoot } from '../../../core/native/touch/GestureRoot';
import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import { useIsFrontScreen } from '../../page/front/useIsFront';
import { nameDialog } from './nameDialog';
import { APP_WINDOW, coverOf } from './openWindows';
import { useAppearing } from './useAppearing';
import { WindowFront } from './WindowFront';
import { dropWindow, noteWindow, onWindows, phaseOf, wishWindow } from './windowTurns';

/** The window in which this is drawn. */
const WindowContext = createContext(APP_WINDOW);

type Props = {
  visible: boolean;
  /** The hardware back key. Without it the key does nothing while the window is open. */
  onBack?: () => void;
  /** Comes from below. An iPhone's windows all appear in their place. */
  slides?: boolean;
  children?: ReactNode;
};

/**
 * A transparent window above the whole app; all dialogs and sheets stand in one. It
 * hides while another screen covers its own, and shows again when the broker comes back.
 */
export function AppWindow({ visible: isWanted, onBack, slides, children }: Props) {
  const id = useId();
  const below = useContext(WindowContext);
  const isFront = useIsFrontScreen();
  const visible = isWanted && isFront;
  const phase = useSyncExternalStore(onWindows, () => phaseOf(id));

  useLayoutEffect(() => {
    wishWindow(id, below, visible ? 'open' : isWanted ? 'kept' : 'closed');
  }, [id, below, visible, isWanted]);
  useLayoutEffect(() => () => dropWindow(id), [id]);

  function pressBack() {
    const cover = coverOf(id);
    if (cover) cover.onBack?.();
    else onBack?.();
    return true;
  }
  // An open window gets the back key from the phone. While it is opening, the screen below would get it.
  useHardwareBack(pressBack, visible);

  const noteOpen = () => noteWindow(id, 'opening');
  const [timesShown, setTimesShown] = useState(0);
  if (phase === 'waiting') return null;
  return (
    <Modal
      ref={(window: unknown) => nameDialog(window, id)}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={phase !== 'closing'}
      animationType={isIOS ? 'none' : slides ? 'slide' : 'fade'}
      onShow={() => {
        noteOpen();
        if (isAndroid) setTimesShown(timesShown + 1);
      }}
      onDismiss={() => noteWindow(id, 'closing')}
      onRequestClose={() => void pressBack()}
    >
      <WindowContext value={id}>
        <GestureRoot>
          {isIOS ? (
            <Appearing onTouchStart={noteOpen} onAccessibilityEscape={pressBack}>
              {children}
            </Appearing>
          ) : (
            children
          )}
        </GestureRoot>
        <WindowFront id={id} />
        {/* New windows of Android 12 to 14 don't take over whether clock and battery are white. This tells them. */}
        {isAndroid && <StatusBar key={timesShown} />}
      </WindowContext>
    </Modal>
  );
}

// An iPhone that fades a window itself can't close it meanwhile, and freezes if the window's screen goes.
function Appearing(props: ViewProps) {
  // What is invisible is neither touched nor read aloud there.
  const opacity = useAppearing().interpolate({ inputRange: [0, 1], outputRange: [0.1, 1] });
  return <Animated.View {...props} style={[styles.content, { opacity }]} />;
}

const styles = StyleSheet.create({ content: { flex: 1 } });
