import { View } from 'react-native';

import type { FramePlace } from '../canvas/PosterDocument';
import { PosterPicture } from '../PosterPicture';

type Props = { url: string; css: FramePlace; scale: number };

/** The broker's photo in a frame. If it is higher than the frame, its upper part is shown. */
export function FramedPhoto({ url, css, scale }: Props) {
  const { left, top, width, height, borderRadius = 0, photo } = css;
  return (
    <View
      style={{
        position: 'absolute',
        left: left * scale,
        top: top * scale,
        width: width * scale,
        height: height * scale,
        borderRadius: borderRadius * scale,
        overflow: 'hidden',
      }}
    >
      <PosterPicture
        // Asks the server for another cut than lists do, because customers see it large.
        source={url.replaceAll('f{size}', 'm400') || require('../../../assets/img/drawn/me/avatar.svg')}
        size="400x400"
        contentPosition="top"
        style={{
          position: 'absolute',
          left: (photo.left - left) * scale,
          top: (photo.top - top) * scale,
          width: photo.size * scale,
          height: photo.size * scale,
        }}
      />
    </View>
  );
}
