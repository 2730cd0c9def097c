import { Keyboard } from 'react-native';

import { isWeb } from '../native/platform';

/**
 * For whatever opens over a form. Phones would bring the keyboard back with each choice that is made there. A browser
 * gives the focus back to the box that had it.
 */
export const hideKeyboard = () => isWeb || Keyboard.dismiss();
