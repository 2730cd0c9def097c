import { Paths } from 'expo-file-system';

import { storage } from '../core/storage/storage';

/**
 * What it left in the folder for documents. On Androids that is all that it saved to the album, under a number. On
 * iPhones it is its entries: the storage of this app has only copied them.
 */
const remains = /^(\d{1,3}\.(jpg|png|mp4)|RCTAsyncLocalStorage_V1)$/;

/**
 * Brokers install this app over the one before it. What that has left on the phone, such as its session and the numbers
 * of owners, would stay there in clear text.
 */
export async function forgetFormerApp() {
  await storage.removeOthers();
  try {
    Paths.document
      .list()
      .filter(({ name }) => remains.test(name))
      .forEach((item) => item.delete());
  } catch {
    // What can't be deleted now goes with a later start.
  }
}
