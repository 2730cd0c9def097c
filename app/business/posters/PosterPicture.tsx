import { use, useLayoutEffect, useRef, useState } from 'react';

import { sizedImage } from '../../core/http/pictureAddress';
import { CapturedImage, type CapturedImageProps } from './CapturedImage';
import { DrawingContext } from './drawing';

type Props = Partial<Omit<CapturedImageProps, 'source'>> & {
  /** An address, or a picture that is part of the app. */
  source: string | number;
  /** The size in pixels that the server should send. */
  size?: string;
};

/** A picture on a poster. The poster isn't captured before it has loaded. */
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
    <CapturedImage
      // A new key loads the picture again after a failure.
      key={attempt}
      contentFit="cover"
      {...props}
      source={typeof source === 'string' ? sizedImage(source, size) || null : source}
      onLoad={() => {
        finish.current();
        props.onLoad?.();
      }}
      onError={() => {
        found.current = drawing?.miss(() => setAttempt((last) => last + 1)) ?? (() => {});
        finish.current();
        props.onError?.();
      }}
    />
  );
}
