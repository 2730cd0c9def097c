import { getPendingResultAsync, type ImagePickerAsset } from 'expo-image-picker';

import { isAndroid } from '../../../core/native/platform';
import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';

/**
 * Android may close the app behind the camera. It then hands the photo to the next start of the app, which doesn't know
 * any more who had asked for it. So that is written down before the camera opens.
 */
const ASKER = 'photoAsker';

/** A photo goes back only to the broker who took it. */
const keyOf = async (place: string) => `photo ${place} ${(await loadPerson()).id}` as const;
type Key = Awaited<ReturnType<typeof keyOf>>;

/** Puts a photo that came after a new start where its asker looks for it. */
async function collect() {
  const asker = await loadOr<Key | null>(ASKER, null);
  const found = await getPendingResultAsync();
  if (asker && found && 'assets' in found && found.assets)
    await storage.save({ key: asker, data: found.assets });
}

let turn = Promise.resolve();
const collectInTurn = () => (turn = turn.then(collect).catch(() => {}));

/** Notes for which place in which form the camera opens. Without one, nobody gets what is lost. */
export async function noteAsker(place: string | undefined) {
  if (!isAndroid) return;
  await collectInTurn();
  if (place) await storage.save({ key: ASKER, data: await keyOf(place) });
  else await storage.remove({ key: ASKER });
}

/** The photo that was taken for this place while the app was closed. It is handed over once. */
export async function takeLost(place: string) {
  if (!isAndroid) return [];
  await collectInTurn();
  const key = await keyOf(place);
  const assets = await loadOr<ImagePickerAsset[]>(key, []);
  if (assets.length) await storage.remove({ key });
  return assets;
}
