import type { ComponentType } from 'react';

import { practicePhone } from './practicePhone';

if (__DEV__) Object.assign(globalThis, { practicePhone });

/** Only browsers need a frame around the app. */
export const inBrowserWindow = (loadApp: () => ComponentType) => loadApp();
