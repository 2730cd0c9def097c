import { Directory, File, Paths } from 'expo-file-system';

import type { LocalFile } from './pickMedia';

const A_DAY = 86_400_000;

/**
 * Where the phone puts copies of what is picked or taken, and smaller ones of photos, an iPhone what it sends from the
 * disk, and the app what the camera has given. For how long it may lie there, in ms: that of the camera for as long as
 * what was typed.
 */
const FOLDERS = {
  ImagePicker: A_DAY,
  DocumentPicker: A_DAY,
  ImageManipulator: A_DAY,
  uploads: A_DAY,
  taken: 7 * A_DAY,
};
type FolderName = keyof typeof FOLDERS;

/** Phones may empty their cache at any time, and there is no other copy of what the camera has given. */
const folderOf = (name: FolderName) => new Directory(name === 'taken' ? Paths.document : Paths.cache, name);

type Copy = Pick<LocalFile, 'uri'>;

/** Those of uploads that go on or may be tried again. A picker may answer the same copy twice. */
const needed = new Set<Copy>();

export const needCopy = (copy: Copy) => void needed.add(copy);
export const isNeeded = ({ uri }: Copy) => [...needed].some((copy) => copy.uri === uri);

const isTaken = ({ uri }: Copy) => uri.startsWith(folderOf('taken').uri);
const isCopy = (file: Copy) => file.uri.startsWith(Paths.cache.uri) || isTaken(file);

/** Whether the phone has deleted it, as from a full cache. */
export const isGone = (copy: Copy) => isCopy(copy) && !new File(copy.uri).exists;

/** Deletes the copy that the phone has made of a picked file, but never the broker's own file. */
export function forgetCopy(copy: Copy) {
  needed.delete(copy);
  const { uri } = copy;
  if (!isCopy(copy) || isNeeded(copy)) return;
  quietly(() => {
    const file = new File(uri);
    if (file.exists) file.delete();
  });
}

/** For an upload that the end of the session or of the app has cut off: what the camera has given stays. */
export function leaveCopy(copy: Copy) {
  if (isTaken(copy)) needed.delete(copy);
  else forgetCopy(copy);
}

/** Moves what the camera has given out of the cache. On a full phone it may have to stay there. */
export async function saveFromCache<Taken extends LocalFile>(file: Taken): Promise<Taken> {
  const { uri } = takenAs(file);
  if (file.uri === uri) return file;
  try {
    folderOf('taken').create({ intermediates: true, idempotent: true });
    await new File(file.uri).move(new File(uri));
    return { ...file, uri };
  } catch {
    return file;
  }
}

/** Where it is after a new start of the app, if it still is. The addresses of an iPhone's folders change. */
export function findCopy<Taken extends LocalFile>(file: Taken): Taken | undefined {
  const places = [takenAs(file), new File(file.uri)];
  const found = places.find(({ exists }) => exists);
  return found && { ...file, uri: found.uri };
}

const takenAs = ({ name }: LocalFile) => new File(folderOf('taken'), name);

let picks = 0;
/** By their names: the same address may be written in two ways. */
const kept = new Set<string>();

/**
 * Also deletes what a picker leaves behind without naming it: a video as it was before an iPhone has converted it, or
 * the part of a file for which there was no space.
 */
export async function withoutLeftovers<Picked extends Copy>(pick: () => Promise<Picked[]>) {
  const copies = () => filesIn('ImagePicker');
  // An iPhone may still be fetching the files of an earlier pick.
  if (!picks++) quietly(() => copies().forEach(({ name }) => kept.add(name)));
  try {
    const picked = await pick();
    picked.forEach(({ uri }) => kept.add(uri.split('/').at(-1)!));
    return picked;
  } finally {
    if (!--picks) {
      quietly(() =>
        copies()
          .filter(({ name }) => !kept.has(name))
          .forEach(forgetCopy),
      );
      kept.clear();
    }
  }
}

/** For the start of the app: deletes the copies that were still there when it was closed, once nobody waits for them. */
export function tidyCopies() {
  for (const name of Object.keys(FOLDERS) as FolderName[]) {
    const isOld = ({ lastModified }: File) => (lastModified ?? 0) < Date.now() - FOLDERS[name];
    quietly(() => filesIn(name).filter(isOld).forEach(forgetCopy));
  }
}

export function filesIn(name: FolderName) {
  const folder = folderOf(name);
  if (!folder.exists) return [];
  const files = folder.list().filter((entry) => entry instanceof File);
  // An iPhone lists them under another address than its pickers answer.
  return files.map((file) => new File(folder, file.name));
}

/** What can't be deleted now goes with a later start. */
function quietly(work: () => void) {
  try {
    work();
  } catch {}
}
