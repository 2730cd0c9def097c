import { useEffect } from 'react';

import { useAppEvent } from '../../core/events';
import { lendToPhone } from '../../core/native/nativeBridge';
import { navigationRef } from '../../core/navigation/navigation';
import { LightStatusBar } from '../page/front/LightStatusBar';
import { AppWindow } from './windows/AppWindow';
import { Backdrop } from './windows/Backdrop';
import { APP_WINDOW, drawAbove, drawApart } from './windows/openWindows';
import { appToast } from './windows/toastControl';
import { WindowFront } from './windows/WindowFront';
import { openPhonePicker } from './windows/windowTurns';

// The phone's own windows take turns with those of the app.
lendToPhone({ AppWindow, Backdrop, LightStatusBar, drawAbove, drawApart, openPhonePicker });

/** Stands once in the app, after the screens. Toasts, dialogs, sheets and the loading overlay are drawn here. */
export function DialogHost() {
  useAppEvent('globalToastShow', appToast.show);
  useAppEvent('globalToastClose', appToast.close);
  useAppEvent('remarkOver', appToast.endRemark);
  useEffect(() => appToast.end, []);
  useEffect(() => navigationRef.addListener('state', appToast.endRemark), []);
  return <WindowFront id={APP_WINDOW} />;
}
