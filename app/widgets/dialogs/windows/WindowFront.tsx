import { Fragment } from 'react';

import { Toast } from './Toast';
import { appToast } from './toastControl';
import { useWindow } from './openWindows';

/** The top layer of a window: what any code draws above the screens, and the app's toast over that. */
export function WindowFront({ id }: { id: string }) {
  const { isFront, drawn } = useWindow(id);
  return (
    <>
      {drawn.map(({ key, element }) => (
        <Fragment key={key}>{element}</Fragment>
      ))}
      {isFront && <Toast of={appToast} />}
    </>
  );
}
