import { isWeb } from '../../../core/native/platform';

/**
 * Browsers announce a window by a name. It gets its heading's or, without a heading, all that it says. Phones have no
 * such name and read the window from its top.
 */
export function nameDialog(window: unknown, id: string) {
  if (!isWeb || !window) return;
  const dialog = window as HTMLElement;
  const speaker = dialog.querySelector('[role=heading]') ?? dialog;
  speaker.id ||= id;
  dialog.setAttribute('aria-labelledby', speaker.id);
}
