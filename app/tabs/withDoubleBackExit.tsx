import { type ComponentType, useRef } from 'react';

import { leaveApp, useLeavingBack } from '../core/navigation/hardwareBack';
import { globalToast } from '../core/toast';

/** On a tab the back key first warns. A second press within two seconds leaves the app. */
export function withDoubleBackExit(Tab: ComponentType) {
  return function TabWithDoubleBackExit() {
    const lastPress = useRef(-Infinity);

    useLeavingBack(() => {
      const now = Date.now();
      if (now - lastPress.current <= 2000) {
        // The toast fades first. What is left of it would show again when he comes back.
        globalToast.close();
        setTimeout(() => {
          // Android keeps what is due while the app is away, and it would close again as soon as he comes back.
          if (Date.now() - now <= 1000) leaveApp();
        }, 250);
        return true;
      }
      lastPress.current = now;
      globalToast.show('再按一次退出应用', 1000);
      return true;
    });

    return <Tab />;
  };
}
