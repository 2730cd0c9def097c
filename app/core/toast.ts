import { emit } from './events';
import { failureText } from './http/failures';

/** The one toast that lies over every screen. */
export const globalToast = {
  show(text: string, duration?: number, onHidden?: () => void) {
    emit('globalToastShow', { text, duration, onHidden });
  },
  /** Says something in passing. It never takes the place of news. */
  remark(text: string) {
    emit('globalToastShow', { text, isRemark: true });
  },
  close() {
    emit('globalToastClose');
  },
};

/** Says what went wrong, unless the app is already dealing with it. */
export function toastFailure(error: unknown, otherwise?: string) {
  const text = failureText(error, otherwise);
  if (text) globalToast.show(text);
}
