import { type Directory, File, Paths } from 'expo-file-system';

import { isIOS } from '../core/native/platform';
import { storage } from '../core/storage/storage';

/** What it saved to an Android's album stayed here, too, under a number. */
const isCopy = (item: File | Directory) => item instanceof File && /^\d{1,3}\.(jpg|png|mp4)$/.test(item.name);

/**
 * Brokers install this app over the one before it. What that has left on the phone, such as its session and the numbers
 * of owners, would stay there in clear text.
 */
export function forgetFormerApp() {
  void storage.removeOthers();
  if (isIOS) return;
  try {
    Paths.document
      .list()
      .filter(isCopy)
      .forEach((copy) => copy.delete());
  } catch {
    // What can't be deleted now goes with a later start.
  }
}
