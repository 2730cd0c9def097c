import { isWeb } from '../native/platform';

/** For what stands beside a text box. In a browser a press there would take the focus from the box. */
export const keepingFocus = isWeb && { onMouseDown: (event: Event) => event.preventDefault() };
