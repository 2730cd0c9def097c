import { isWeb } from '../native/platform';

/** Whether he types on a real keyboard, which covers nothing. Whoever has a mouse has one, too. */
export const hasKeyboard = isWeb && window.matchMedia('(pointer: fine)').matches;
