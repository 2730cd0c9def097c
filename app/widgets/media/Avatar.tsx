import { sizedImage } from '../../core/http/pictureAddress';
import { Image } from '../../core/theme/Image';

const head = require('../../assets/img/me/avatar.png');

type Props = { url: string | null | undefined; size?: number };

/** A person's photo, or a drawn head if he has none or it doesn't load. Of a high photo the upper part shows. */
export const Avatar = ({ url, size = 50 }: Props) => (
  <Image
    source={sizedImage(url, '240x240') || head}
    placeholder={head}
    placeholderContentFit="cover"
    contentPosition="top"
    // From the disk alone it would begin with the head each time.
    cachePolicy="memory-disk"
    recyclingKey={url}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
