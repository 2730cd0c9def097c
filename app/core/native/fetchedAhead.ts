import { Asset } from 'expo-asset';
import { Image, type ImageRequireSource } from 'react-native';

import { isWeb } from './platform';

/** A browser fetches a picture only when it is drawn. This one is there by then, and the page appears whole. */
export function fetchedAhead(picture: ImageRequireSource) {
  if (isWeb) void Image.prefetch(Asset.fromModule(picture).uri).catch(() => {});
  return picture;
}
