import { getPendingResultAsync } from 'expo-image-picker';

import { isAndroid, isWeb } from '../../../core/native/platform';
import { loadPerson } from '../../../core/session/person';
import { loadOr, storage } from '../../../core/storage/storage';
import { findCopy, isNeeded, saveFromCache } from './copies';
import { mediaOf } from './mediaOf';
import type { PickedMedia } from './pickMedia';
import { takenSince } from './takenSince';

const A_WEEK = 7 * 86_400_000;

/**
 * Android may close the app while the camera is open. It rarely hands the photo to the app when that starts again, but
 * the camera has put it down for the app. So the form that opens the camera is stored first, under this key.
 */
const ASKER = 'photoAsker';
type Asker = { key: Key; since: number };

/** The key of what was taken for a form and isn't sent yet. The broker's id keeps it from other brokers. */
const keyOf = async (place: string) => `photo ${place} ${(await loadPerson()).id ?? ''}` as const;
type Key = Awaited<ReturnType<typeof keyOf>>;

/** What was noted there, and hasn't been sent or dropped since. */
const notedAt = async (key: Key) =>
  (await loadOr<PickedMedia[]>(key, [])).map(findCopy).filter((file) => file !== undefined);

const note = (key: Key, files: PickedMedia[]) =>
  files.length ? storage.save({ key, data: files, expires: A_WEEK }) : storage.remove({ key });

/** Whether the camera may still answer. */
let isOpen = false;

/** Stores a photo that was taken when the app was closed, for the form that opened the camera. */
async function collect() {
  const asker = await loadOr<Asker | null>(ASKER, null);
  const found = await getPendingResultAsync();
  if (!asker) return;
  const assets = found && 'assets' in found ? found.assets : !isOpen && (await takenSince(asker.since));
  if (assets) await note(asker.key, [...(await notedAt(asker.key)), ...assets.map(mediaOf)]);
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

/** Keeps what was taken for this place until it is sent, in case the session or the app ends before. */
export async function keepTaken(place: string, files: PickedMedia[]) {
  if (isWeb || !files.length) return files;
  const kept = await Promise.all(files.map(saveFromCache));
  const key = await keyOf(place);
  await note(key, [...(await notedAt(key)), ...kept]);
  return kept;
}

/** Returns what was taken for this place and not sent when the session or the app ended, only once. */
export async function takeLost(place: string) {
  if (isWeb) return [];
  if (isAndroid) await collectInTurn();
  const key = await keyOf(place);
  const noted = await notedAt(key);
  // The same form may be open below this one.
  const lost = noted.filter((file) => !isNeeded(file));
  if (lost.length) await note(key, noted.filter(isNeeded));
  return lost;
}
