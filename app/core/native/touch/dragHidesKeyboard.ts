import { Keyboard, type ScrollViewProps } from 'react-native';

import { isWeb } from '../platform';

/**
 * For scrolling views with text boxes: dragging them hides the keyboard. In a browser only a
 * finger counts, since it also scrolls by itself, which would take the focus from whoever types.
 */
export const dragHidesKeyboard: Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'> = isWeb
  ? { onTouchMove: Keyboard.dismiss }
  : { keyboardDismissMode: 'on-drag' };
