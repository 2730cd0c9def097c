import { isWeb } from '../platform';

/** In browsers Tab passes over a button with this. An Android would take the button for switched off. */
export const passedByTab = isWeb ? ({ tabIndex: -1 } as const) : undefined;
