import { createContext } from 'react';

/** What Enter does in boxes of one line that have nothing of their own for it. Only on a real keyboard. */
export const EnterContext = createContext<(() => void) | undefined>(undefined);
