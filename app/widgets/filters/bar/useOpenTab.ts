import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Keyboard } from 'react-native';

import { emit, useAppEvent } from '../../../core/events';
import { isWeb } from '../../../core/native/platform';
import { holdTaps } from '../../../core/native/touch/doubleTaps';
import { globalToast } from '../../../core/toast';
import { useIsFront } from '../../page/front/useIsFront';

export type BarListeners = { onOpen?: () => void; onClose?: () => void; onChange?: () => void };

/** Which tab of a bar is open. `slide` goes from 0 (panel away) to 1 (in place). */
export function useOpenTab({ onOpen, onClose, onChange }: BarListeners) {
  const [{ active, opening }, setOpen] = useState({ active: '', opening: 0 });
  const [slide] = useState(() => new Animated.Value(0));
  const isOpen = active !== '';

  const slideTo = (toValue: number, onEnd?: (result: { finished: boolean }) => void) =>
    Animated.timing(slide, { toValue, duration: 200, useNativeDriver: !isWeb }).start(onEnd);

  const close = () =>
    new Promise<void>((done) => {
      if (!isOpen) return done();
      Keyboard.dismiss();
      slideTo(0, ({ finished }) => {
        // Another tab may have been tapped meanwhile; then the bar stays open.
        if (finished) setOpen({ active: '', opening });
        done();
      });
    });

  function press(index: string) {
    if (index === active) return void close();
    // The count of the rows would lie on the panel that covers them.
    globalToast.endRemark();
    setOpen({ active: index, opening: opening + 1 });
    slideTo(1, isOpen ? undefined : holdTaps());
    if (isOpen) onChange?.();
  }

  // "close" is sent even if the bar is removed while open: screens that stopped
  // their swiping at "open" wait for it.
  const tell = useEffectEvent((event: 'open' | 'close') => {
    (event === 'open' ? onOpen : onClose)?.();
    emit(event);
  });
  useEffect(() => {
    if (!isOpen) return;
    tell('open');
    return () => tell('close');
  }, [isOpen]);

  useAppEvent('closeTab', close);
  const isFront = useIsFront();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isFront) void leave();
  }, [isFront]);

  return { active, opening, slide, press, close };
}
