import type { ComponentType } from 'react';

import type { PosterProps } from '../PosterContent';
import { BannerPoster } from './BannerPoster';
import { CardPoster } from './CardPoster';
import { FramedPoster } from './FramedPoster';
import { FullPicturePoster } from './FullPicturePoster';

function drawn<Look>(Arrangement: ComponentType<PosterProps & { look: Look }>, look: Look) {
  const Poster = ({ content }: PosterProps) => <Arrangement content={content} look={look} />;
  return Poster;
}

/** Further designs, for houses, buildings and shared offices alike. They grow with their texts. */
export const flowingDesigns = {
  Card: CardPoster,
  BlueBanner: drawn(BannerPoster, {
    panel: require('../../../assets/img/poster/Blue_bg.svg'),
    headline: 'haofang',
    titleColor: '#1D4FC4',
    titleBorder: '#C1DBFF',
    valueColor: '#FFDC73',
    stripColor: '#EAF2FF',
  }),
  BlackBanner: drawn(BannerPoster, {
    panel: require('../../../assets/img/poster/Black_bg.svg'),
    headline: 'haofangGolden',
    titleColor: '#2F3033',
    titleBorder: '#E2B568',
    valueColor: '#FBCB6B',
    stripColor: '#fff',
  }),
  Recommend: drawn(FramedPoster, { headline: 'tuijian', panelColor: '#fff', isPhotoFramed: true }),
  White: drawn(FullPicturePoster, {
    ground: require('../../../assets/img/poster/bg003.svg'),
    headline: 'haofang',
    frameColor: '#fff',
    titleColor: '#fff',
    valueColor: '#FFDC73',
    stripColor: '#EAF2FF',
  }),
  Framed: drawn(FramedPoster, { headline: 'dujia', panelColor: '#3D7BF3', isPhotoFramed: false }),
  Golden: drawn(FullPicturePoster, {
    ground: require('../../../assets/img/poster/bg005.svg'),
    headline: 'haofangGolden',
    frameColor: '#F2C77A',
    titleColor: '#FFE9B8',
    valueColor: '#FBCB6B',
    stripColor: '#fff',
  }),
} satisfies Record<string, ComponentType<PosterProps>>;
