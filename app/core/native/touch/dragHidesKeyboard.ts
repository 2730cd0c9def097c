import { Keyboard, type ScrollViewProps } from 'react-native';

import { isWeb } from '../platform';

/**
 * For what scrolls beside a text box: a finger that drags it puts the keyboard away. Browsers also scroll by
 * themselves, which would take the focus from whoever types.
 */
export const dragHidesKeyboard: Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'> = isWeb
  ? { onTouchMove: Keyboard.dismiss }
  : { keyboardDismissMode: 'on-drag' };
