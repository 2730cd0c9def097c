import { type ComponentType, useRef } from 'react';

import { leaveApp, useLeavingBack } from '../core/navigation/hardwareBack';
import { globalToast } from '../core/toast';

/** On a tab the back key first warns. A second press within two seconds leaves the app. */
export function withDoubleBackExit(Tab: ComponentType) {
  return function TabWithDoubleBackExit() {
    const lastPress = useRef(-Infinity);

    useLeavingBack(() => {
      if (Date.now() - lastPress.current <= 2000) {
        // The toast fades first. What is left of it would show again when he comes back.
        globalToast.close();
        setTimeout(leaveApp, 250);
        return true;
      }
      lastPress.current = Date.now();
      globalToast.show('再按一次退出应用', 1000);
      return true;
    });

    return <Tab />;
  };
}
