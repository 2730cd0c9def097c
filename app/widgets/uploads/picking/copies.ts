import { Directory, File, Paths } from 'expo-file-system';

import type { LocalFile } from './pickMedia';

const A_DAY = 86_400_000;

/** Where the phone's pickers put the copies of what is picked or taken, and an iPhone what it sends from the disk. */
const FOLDERS = ['ImagePicker', 'DocumentPicker', 'uploads'] as const;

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

/**
 * For the start of the app: deletes the copies that were still there when it was closed. A photo that Android has kept
 * for a form waits for a day.
 */
export function tidyCopies() {
  const isOld = ({ lastModified }: File) => (lastModified ?? 0) < Date.now() - A_DAY;
  for (const name of FOLDERS) quietly(() => filesIn(name).filter(isOld).forEach(forgetCopy));
}

export function filesIn(name: (typeof FOLDERS)[number]) {
  const folder = new Directory(Paths.cache, name);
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
