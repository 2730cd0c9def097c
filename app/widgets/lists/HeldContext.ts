import { createContext } from 'react';

/** Whether a list must not scroll by itself now; `undefined` for one that doesn't stand in a page. */
export const HeldContext = createContext<boolean | undefined>(undefined);
