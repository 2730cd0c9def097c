import { useAppEvent } from '../../core/events';
import { APP_WINDOW } from './openWindows';
import { appToast } from './toastControl';
import { WindowFront } from './WindowFront';

/** Stands once in the app, after the screens. Toasts, questions, sheets and the loading overlay need it. */
export function DialogHost() {
  useAppEvent('globalToastShow', ({ text, duration, onHidden }) => appToast.show(text, duration, onHidden));
  useAppEvent('globalToastClose', appToast.close);
  return <WindowFront id={APP_WINDOW} />;
}
