import { useEffect, useRef } from 'react';

import { AlbumPermissionDialog, type AlbumPermissionDialogRef } from '../../dialogs/AlbumPermissionDialog';
import { AskedOn } from '../../dialogs/windows/AskedOn';
import { drawAbove } from '../../dialogs/windows/openWindows';

let shown: ReturnType<typeof drawAbove> | undefined;

/** Opens the dialog that explains how to give the app access to the album, from any code. */
export function explainAlbumAccess() {
  shown?.remove();
  shown = drawAbove(
    <AskedOn onClosed={() => shown?.remove()}>
      <Explanation />
    </AskedOn>,
  );
}

function Explanation() {
  const dialog = useRef<AlbumPermissionDialogRef>(null);
  useEffect(() => dialog.current?.show(true), []);
  return <AlbumPermissionDialog ref={dialog} />;
}
