import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';

export type ImageProps = Omit<ExpoImageProps, 'accessible' | 'accessibilityLabel'>;

/** A picture. Screen readers skip it unless it has an `alt`, for what no text beside it says. */
export const Image = ({ alt = '', ...picture }: ImageProps) => (
  // Browsers would forget an `alt` once the picture has loaded, and phones need to be told that it counts.
  <ExpoImage {...picture} accessible={!!alt} accessibilityLabel={alt} />
);
