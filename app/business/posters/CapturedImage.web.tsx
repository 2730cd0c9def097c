import { Image } from '../../core/theme/Image';
import type { CapturedImageProps } from './CapturedImage';

export const CapturedImage = ({ resizeMethod, ...props }: CapturedImageProps) => (
  <Image
    {...props}
    // The poster is captured with all of its pictures, also those that aren't on the screen.
    loading="eager"
    // Otherwise a mouse could drag the picture away.
    draggable={false}
  />
);
