import { isWeb } from './platform';

/** For a button that stays down, as in a row of choices. Browsers call it pressed, phones know only "selected". */
export const heldState = (isHeld?: boolean) =>
  isWeb ? { 'aria-pressed': isHeld } : { 'aria-selected': isHeld };
