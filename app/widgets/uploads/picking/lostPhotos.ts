import { getPendingResultAsync, type ImagePickerAsset } from 'expo-image-picker';

import { isAndroid } from '../../../core/native/platform';
import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import { takenSince } from './takenSince';

/**
 * Android may close the app while the camera is open. It rarely hands the photo to the app when that starts again, but
 * the camera has put it down for the app. So the form that opens the camera is stored first, under this key.
 */
const ASKER = 'photoAsker';
type Asker = { key: Key; since: number };

/** The key of a lost photo. The broker's id keeps it from other brokers. */
const keyOf = async (place: string) => `photo ${place} ${(await loadPerson()).id ?? ''}` as const;
type Key = Awaited<ReturnType<typeof keyOf>>;

/** Whether the camera may still answer. */
let isOpen = false;

/** Stores a photo that was taken when the app was closed, for the form that opened the camera. */
async function collect() {
  const asker = await loadOr<Asker | null>(ASKER, null);
  const found = await getPendingResultAsync();
  if (!asker) return;
  const assets = found && 'assets' in found ? found.assets : !isOpen && (await takenSince(asker.since));
  if (assets) await storage.save({ key: asker.key, data: assets });
  if (assets || !isOpen) await storage.remove({ key: ASKER });
}

let turn = Promise.resolve();
const collectInTurn = () => (turn = turn.then(collect).catch(() => {}));

/** Stores which part of which form (`place`) opens the camera. Without a place, a lost photo is dropped. */
export async function noteAsker(place: string | undefined) {
  if (!isAndroid) return;
  await collectInTurn();
  if (!place) return;
  await storage.save({ key: ASKER, data: { key: await keyOf(place), since: Date.now() } satisfies Asker });
  isOpen = true;
}

/** For every answer of the camera, also that he has taken nothing. Otherwise he would get the photo twice. */
export async function forgetAsker() {
  isOpen = false;
  if (isAndroid) await storage.remove({ key: ASKER });
}

/** For a start of the scripts alone, to which the camera will never answer. */
export function rescuePhoto() {
  isOpen = false;
  return collectInTurn();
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
