/*
 * Looks up a bundled picture and its size by name and draws it centred, with both measures passed
 * through points.
 */
import { points } from '../pieces/posterStyles';
import { PosterPicture } from '../PosterPicture';

/**
 * The size is kept beside each picture because the layout needs it before the picture has loaded.
 */
const headlines = {
  haofang: { source: require('../../../assets/img/poster/haofang.svg'), width: 316, height: 65 },
  haofangGolden: { source: require('../../../assets/img/poster/haofangGolden.svg'), width: 316, height: 84 },
  tuijian: { source: require('../../../assets/img/poster/tuijian.svg'), width: 284, height: 43 },
  dujia: { source: require('../../../assets/img/poster/dujia.svg'), width: 250, height: 49 },
};

/**
 * Follows from the keys above, so a new entry is at once a valid name.
 */
export type HeadlineName = keyof typeof headlines;

/** A headline that is drawn as a picture. */
export function Headline({ name }: { name: HeadlineName }) {
  const { source, width, height } = headlines[name];
  return (
    <PosterPicture
      source={source}
      style={{ alignSelf: 'center', width: points(width), height: points(height) }}
    />
  );
}
