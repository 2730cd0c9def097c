import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';

import { isIOS } from '../native/platform';
import { useReload } from './useReload';

export type ImageProps = Omit<ExpoImageProps, 'accessible' | 'accessibilityLabel'>;

// An iPhone would keep every picture in its memory that was ever shown. Androids have a limit of their own.
if (isIOS) ExpoImage.configureCache({ maxMemoryCost: 60 * 1024 * 1024 });

/** A picture. Screen readers skip it unless it has an `alt`, for what no text beside it says. */
export function Image({ alt = '', onError, ...others }: ImageProps) {
  const { picture, reload, hasFailed } = useReload(others.source);
  return (
    <ExpoImage
      ref={picture}
      {...others}
      // An Android's placeholder would fade in anew at each try.
      transition={hasFailed ? undefined : others.transition}
      onError={(event) => {
        reload();
        onError?.(event);
      }}
      // Browsers would forget an `alt` once the picture has loaded, and phones need to be told that it counts.
      accessible={!!alt}
      accessibilityLabel={alt}
    />
  );
}
