import type { ComponentType } from 'react';

import { practicePhone } from './practicePhone';

if (__DEV__) Object.assign(globalThis, { practicePhone });

/** On a phone the app has the whole screen. */
export const inBrowserWindow = (loadApp: () => ComponentType) => loadApp();
