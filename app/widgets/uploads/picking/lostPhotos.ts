import { getPendingResultAsync, type ImagePickerAsset } from 'expo-image-picker';

import { isAndroid } from '../../../core/native/platform';
import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';

/**
 * Android may close the app while the camera is open, and hands the photo to the app when
 * it starts again. So the form that opens the camera is stored first, under this key.
 */
const ASKER = 'photoAsker';

/** The key of a lost photo. The broker's id keeps it from other brokers. */
const keyOf = async (place: string) => `photo ${place} ${(await loadPerson()).id ?? ''}` as const;
type Key = Awaited<ReturnType<typeof keyOf>>;

/** Stores a photo that Android has handed over, for the form that opened the camera. */
async function collect() {
  const asker = await loadOr<Key | null>(ASKER, null);
  const found = await getPendingResultAsync();
  if (asker && found && 'assets' in found && found.assets)
    await storage.save({ key: asker, data: found.assets });
}

let turn = Promise.resolve();
const collectInTurn = () => (turn = turn.then(collect).catch(() => {}));

/** Stores which part of which form (`place`) opens the camera. Without a place, a lost photo is dropped. */
export async function noteAsker(place: string | undefined) {
  if (!isAndroid) return;
  await collectInTurn();
  if (place) await storage.save({ key: ASKER, data: await keyOf(place) });
  else await storage.remove({ key: ASKER });
}

/** Returns the photo that was taken for this place when the app was closed, only once. */
export async function takeLost(place: string) {
  if (!isAndroid) return [];
  await collectInTurn();
  const key = await keyOf(place);
  const assets = await loadOr<ImagePickerAsset[]>(key, []);
  if (assets.length) await storage.remove({ key });
  return assets;
}
