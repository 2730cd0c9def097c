import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';

/** The album takes only files, so the picture is written to one, which is deleted afterwards. */
export async function withPictureFile(picture: string, work: (address: string) => Promise<unknown>) {
  const file = new File(Paths.cache, randomUUID() + '.png');
  try {
    await file.write(picture.slice(picture.indexOf(',') + 1), { encoding: 'base64' });
    await work(file.uri);
  } finally {
    if (file.exists) file.delete();
  }
}
