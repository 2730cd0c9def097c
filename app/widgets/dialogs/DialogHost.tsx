import { useEffect } from 'react';

import { useAppEvent } from '../../core/events';
import { navigationRef } from '../../core/navigation/navigation';
import { APP_WINDOW } from './windows/openWindows';
import { appToast } from './windows/toastControl';
import { WindowFront } from './windows/WindowFront';

/** Stands once in the app, after the screens. Toasts, dialogs, sheets and the loading overlay are drawn here. */
export function DialogHost() {
  useAppEvent('globalToastShow', appToast.show);
  useAppEvent('globalToastClose', appToast.close);
  useAppEvent('remarkOver', appToast.endRemark);
  useEffect(() => appToast.end, []);
  useEffect(() => navigationRef.addListener('state', appToast.endRemark), []);
  return <WindowFront id={APP_WINDOW} />;
}
