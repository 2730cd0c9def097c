import { Image, type ImageProps } from 'expo-image';
import { use, useLayoutEffect, useRef, useState } from 'react';

import { sizedImage } from '../../core/http/pictureAddress';
import { DrawingContext } from './drawing';

type Props = Omit<ImageProps, 'source'> & {
  /** An address, or one of the app's own pictures. */
  source: string | number;
  /** Width and height in pixels to ask the server for. */
  size?: string;
};

/** A picture on a poster. Whoever captures the poster waits for it. */
export function PosterPicture({ source, size = '750x556', ...props }: Props) {
  const drawing = use(DrawingContext);
  const [attempt, setAttempt] = useState(0);
  const finish = useRef(() => {});
  const found = useRef(() => {});
  useLayoutEffect(() => {
    if (source) finish.current = drawing?.begin() ?? (() => {});
    return () => {
      found.current();
      finish.current();
    };
  }, [drawing, source, attempt]);

  return (
    <Image
      // A picture that failed isn't loaded again by itself.
      key={attempt}
      contentFit="cover"
      {...props}
      source={typeof source === 'string' ? sizedImage(source, size) || null : source}
      // Posters below the fold are captured as well.
      loading="eager"
      // In a browser a dragged picture would come along with the mouse.
      draggable={false}
      onLoad={(event) => {
        finish.current();
        props.onLoad?.(event);
      }}
      onError={(event) => {
        found.current = drawing?.miss(() => setAttempt((last) => last + 1)) ?? (() => {});
        finish.current();
        props.onError?.(event);
      }}
    />
  );
}
