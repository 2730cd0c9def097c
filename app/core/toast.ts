import { emit } from './events';
import { failureText } from './http/failures';

/** The one toast that lies over every screen. */
export const globalToast = {
  show(text: string, duration?: number, onHidden?: () => void) {
    emit('globalToastShow', { text, duration, onHidden });
  },
  /** For hints, such as the number of rows found. They replace no toast but another hint. */
  remark(text: string) {
    emit('globalToastShow', { text, isRemark: true });
  },
  /** Ends a hint as soon as what it is about has gone. */
  endRemark() {
    emit('remarkOver');
  },
  close() {
    emit('globalToastClose');
  },
};

/** Shows what went wrong, unless the app is already dealing with it, as with an ended session. */
export function toastFailure(error: unknown, otherwise?: string) {
  const text = failureText(error, otherwise);
  if (text) globalToast.show(text);
}
