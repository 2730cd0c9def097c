import { Asset } from 'expo-asset';
import { Image, type ImageRequireSource } from 'react-native';

import { isWeb } from './platform';

/** Loads a picture before it is drawn, so that the page appears whole. Browsers would load it only then. */
export function fetchedAhead(picture: ImageRequireSource) {
  if (isWeb) void Image.prefetch(Asset.fromModule(picture).uri).catch(() => {});
  return picture;
}
