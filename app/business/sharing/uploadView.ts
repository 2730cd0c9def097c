import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';

import { APIS } from '../../core/http/apis';
import { plainFile } from '../../core/http/pictureAddress';
import { isWeb } from '../../core/native/playedPhone';
import { uploadFile } from '../../widgets/uploads/uploadFile';

const picture = { name: 'my001', type: 'image/jpeg' };

/** Puts a picture of what a view shows on the server, as sharp as on the screen, and answers its address. */
export async function uploadView(
  view: RefObject<React.ComponentRef<typeof View> | null>,
  signal?: AbortSignal,
) {
  const uri = await captureRef(view, { format: 'jpg', result: isWeb ? 'data-uri' : 'tmpfile' });
  try {
    const file = isWeb ? await fileOf(uri) : undefined;
    return plainFile(await uploadFile(APIS.file, { ...picture, uri, file }, { signal }));
  } finally {
    releaseCapture(uri);
  }
}

async function fileOf(dataUri: string) {
  const answer = await fetch(dataUri);
  return new File([await answer.blob()], picture.name, picture);
}
