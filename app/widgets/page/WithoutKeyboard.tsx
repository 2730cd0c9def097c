import type { ReactNode } from 'react';

import { useKeyboardOpen } from '../../core/typing/useKeyboardOpen';

/** What leaves its room to the filters above it while he types into them. */
export const WithoutKeyboard = ({ children }: { children: ReactNode }) => !useKeyboardOpen() && children;
