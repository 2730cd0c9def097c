/*
 * Turns a few arrangements into many designs by binding each to a fixed set of colours and
 * pictures, then lists them by the type of page that is shared. The function drawn makes the
 * components, looks holds them under short names, and named picks some and puts a prefix before
 * their names. This all runs once when the module loads, so the components keep their identity
 * between renders.
 */
import type { ComponentType } from 'react';

import type { SharePageType } from '../../../domain/sharing';
import { posterOfficeFormat } from '../../shared-facts/posterOfficeFormat';
import type { PosterProps } from '../PosterContent';
import type { PosterDesign } from '../posterDesigns';
import { BannerPoster } from './BannerPoster';
import { CardPoster } from './CardPoster';
import { FramedPoster } from './FramedPoster';
import { FullPicturePoster } from './FullPicturePoster';

/**
 * Look is inferred for each call, so TypeScript checks that the look has the fields its
 * arrangement asks for. Call it outside of rendering: each call returns a new component type, and
 * React would unmount the old one.
 */
function drawn<Look>(Arrangement: ComponentType<PosterProps & { look: Look }>, look: Look) {
  // Only content is passed on; other props given to the poster don't reach the arrangement.
  const Poster = ({ content }: PosterProps) => <Arrangement content={content} look={look} />;
  return Poster;
}

/** Designs whose height follows from their texts. */
const looks = {
  Card: CardPoster,
  BlueBanner: drawn(BannerPoster, {
    panel: require('../../../assets/img/poster/Blue_bg.svg'),
    headline: 'haofang',
    titleColor: '#1D4FC4',
    titleBorder: '#C1DBFF',
    valueColor: '#FFDC73',
    stripColor: '#EAF2FF',
    callColor: '#376DEA',
  }),
  BlackBanner: drawn(BannerPoster, {
    panel: require('../../../assets/img/poster/Black_bg.svg'),
    headline: 'haofangGolden',
    titleColor: '#2F3033',
    titleBorder: '#E2B568',
    valueColor: '#FBCB6B',
    stripColor: '#fff',
    callColor: '#9A6B23',
  }),
  Recommend: drawn(FramedPoster, {
    ground: ['#FFE9DA', '#F88A5E'],
    headline: 'tuijian',
    panelColor: '#fff',
    accentColor: '#E8502A',
    frameColor: '#F6CDB8',
    isPhotoFramed: true,
  }),
  White: drawn(FullPicturePoster, {
    ground: require('../../../assets/img/poster/bg003.svg'),
    headline: 'haofang',
    frameColor: '#fff',
    titleColor: '#fff',
    valueColor: '#FFE08F',
    stripColor: '#EDF7F3',
    callColor: '#12705F',
  }),
  Framed: drawn(FramedPoster, {
    ground: ['#2F66E6', '#2F66E6'],
    headline: 'dujia',
    panelColor: '#4E86F7',
    accentColor: '#376DEA',
    frameColor: '#C3D0E8',
    isPhotoFramed: false,
  }),
  Golden: drawn(FullPicturePoster, {
    ground: require('../../../assets/img/poster/bg005.svg'),
    headline: 'haofangGolden',
    frameColor: '#F2C77A',
    titleColor: '#FFE9B8',
    valueColor: '#FBCB6B',
    stripColor: '#FFF9EE',
    callColor: '#9C2A2A',
  }),
} satisfies Record<string, ComponentType<PosterProps>>;

/**
 * Joins prefix and short name: 'HousePoster' with 'White' gives 'HousePosterWhite'. The order of
 * the arguments is the order of the designs. It sets no officeFormat, so a design that needs one
 * is written out by hand, as in SHAREROOM.
 */
const named = (kind: string, ...names: (keyof typeof looks)[]): PosterDesign[] =>
  names.map((name) => ({ name: kind + name, Poster: looks[name] }));

/**
 * ROOM and SALEROOM share this one array, so changing it in place would affect both.
 */
const houseDesigns = named(
  'HousePoster',
  'BlueBanner',
  'BlackBanner',
  'Recommend',
  'White',
  'Framed',
  'Golden',
);

/** More designs, which brokers can't choose yet. */
export const flowingDesigns: Record<SharePageType, PosterDesign[]> = {
  ROOM: houseDesigns,
  SALEROOM: houseDesigns,
  GARDEN: named('BuildingPoster', 'Card', 'BlueBanner', 'Framed'),
  WEBSITE: named('OutletPoster', 'BlueBanner', 'Framed'),
  SHAREROOM: [
    { name: 'ShareRoomPosterCard', Poster: looks.Card, officeFormat: posterOfficeFormat },
    ...named('ShareRoomPoster', 'BlueBanner', 'BlackBanner', 'Recommend', 'White', 'Framed', 'Golden'),
  ],
};
