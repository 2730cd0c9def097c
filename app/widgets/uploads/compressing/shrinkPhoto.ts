import { NativeModules } from 'react-native';

import type { PickedMedia } from '../picking/pickMedia';

// As for videos, a build may bring a native module for this.
type Shrinker = { shrink(uri: string, maxWidth: number): Promise<string> };

/**
 * Makes a picture at most this wide and returns the fields that have changed, or
 * undefined if that isn't possible.
 */
export async function shrinkPhoto(
  { uri }: PickedMedia,
  maxWidth: number,
): Promise<Partial<PickedMedia> | undefined> {
  const smaller = await (NativeModules.PhotoShrinker as Shrinker | undefined)?.shrink(uri, maxWidth);
  return smaller ? { uri: smaller, name: smaller.split('/').at(-1)! } : undefined;
}
