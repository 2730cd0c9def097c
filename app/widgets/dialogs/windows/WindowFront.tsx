import { Fragment } from 'react';

import { useWindow } from './openWindows';
import { Toast } from './Toast';

/** The top layer of a window: what `drawAbove` has put there, and above it the toast. */
export function WindowFront({ id }: { id: string }) {
  const { isFront, drawn } = useWindow(id);
  return (
    <>
      {drawn.map(({ key, element }) => (
        <Fragment key={key}>{element}</Fragment>
      ))}
      {isFront && <Toast />}
    </>
  );
}
