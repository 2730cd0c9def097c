import { sizedImage } from '../../core/http/pictureAddress';
import { Image, type ImageProps } from '../../core/theme/Image';
import { colors } from '../../core/theme/theme';

const placeholder = require('../../assets/img/house/placeholder.png');

type Props = Omit<ImageProps, 'source' | 'placeholder'> & {
  /** If it is missing, the placeholder shows. */
  url?: string | null;
  /** Width and height in pixels to ask the server for, as in "210x160". */
  size?: string;
};

/** A picture of the server in a row, tile or card. It takes the size of its `style`. */
export const Picture = ({ url, size = '210x160', style, ...others }: Props) => (
  <Image
    source={sizedImage(url, size) || placeholder}
    placeholder={placeholder}
    placeholderContentFit="cover"
    contentFit="cover"
    // From the disk alone it would start grey each time.
    cachePolicy="memory-disk"
    // A list reuses its rows: none may show the last house's picture for a moment.
    recyclingKey={url}
    // Else a browser would drag the picture along with the mouse.
    draggable={false}
    transition={{ duration: 150, skipOnCacheHit: 'all' }}
    style={[{ backgroundColor: colors.page }, style]}
    {...others}
  />
);
