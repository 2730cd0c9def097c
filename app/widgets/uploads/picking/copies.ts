import { Directory, File, Paths } from 'expo-file-system';

import type { LocalFile } from './pickMedia';

const A_DAY = 86_400_000;

/** Where the phone's pickers put the copies of what is picked or taken, and an iPhone what it sends from the disk. */
const FOLDERS = ['ImagePicker', 'DocumentPicker', 'uploads'];

type Copy = Pick<LocalFile, 'uri'>;

/** Those of uploads that go on or may be tried again. A picker may answer the same copy twice. */
const needed = new Set<Copy>();

export const needCopy = (copy: Copy) => void needed.add(copy);

/** Deletes the copy that the phone has made of a picked file, but never the broker's own file. */
export function forgetCopy(copy: Copy) {
  needed.delete(copy);
  const { uri } = copy;
  if (!uri.startsWith(Paths.cache.uri) || [...needed].some((other) => other.uri === uri)) return;
  quietly(() => {
    const file = new File(uri);
    if (file.exists) file.delete();
  });
}

/**
 * For the start of the app: deletes the copies that were still there when it was closed. A photo that Android has kept
 * for a form waits for a day.
 */
export function tidyCopies() {
  const isOld = (copy: File | Directory) =>
    copy instanceof File && (copy.lastModified ?? 0) < Date.now() - A_DAY;
  for (const name of FOLDERS)
    quietly(() => {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.list().filter(isOld).forEach(forgetCopy);
    });
}

/** What can't be deleted now goes with a later start. */
function quietly(work: () => void) {
  try {
    work();
  } catch {}
}
