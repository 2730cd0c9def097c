import { knownFigures, type PosterContent } from '../PosterContent';
import type { PosterDocument, PosterItem } from './PosterDocument';

const white = { color: '#fff', textAlign: 'center' } as const;

/** They share the width: prices and areas of a building are ranges. */
const figures = (content: PosterContent) =>
  knownFigures(content).flatMap(({ label, value }, index, { length }): PosterItem[] => {
    const width = 345 / length;
    const column = { ...white, left: 12.5 + index * width, width: width - 5 };
    return [
      { type: 'text', data: label, css: { ...column, baseline: 478, fontSize: 12, color: '#D5DEF2' } },
      { type: 'text', data: value, css: { ...column, baseline: 507, fontSize: 20, fontWeight: '600' } },
    ];
  });

const poster = (content: PosterContent, posterBg: string | number) => ({
  posterBg,
  posterWidth: 370,
  posterHeight: 638,
  children: [
    {
      type: 'text',
      data: content.houseTitle,
      css: { ...white, left: 20, width: 330, top: 388, height: 64, fontSize: 33, fontWeight: '600' },
    },
    ...figures(content),
    { type: 'userImg', data: content.userImg, css: { left: 152, top: 313, size: 66 } },
    {
      type: 'text',
      data: content.userName,
      css: {
        left: 155,
        width: 60,
        baseline: 377,
        fontSize: 11,
        color: '#7B6225',
        textAlign: 'center',
        backgroundColor: '#F8E3B0',
      },
    },
    { type: 'ewmImg', data: content.ewmImg, css: { left: 152, top: 528, size: 66 } },
    {
      type: 'text',
      data: content.posterDesc,
      css: { ...white, left: 35, width: 300, baseline: 623, fontSize: 11, color: '#D5DEF2' },
    },
  ] satisfies PosterItem[] as PosterItem[],
});

/** A building whose photo fills the poster. */
export const getGarenPosterData = (content: PosterContent): PosterDocument => ({
  ...poster(content, content.houseImg || require('../../../assets/img/poster/gardenBG.svg')),
  isDimmed: true,
});

/** A building whose photo fills the upper half. */
export function getGarenPosterData3(content: PosterContent): PosterDocument {
  const { children, ...rest } = poster(content, require('../../../assets/img/poster/gb001.svg'));
  const photo: PosterItem = {
    type: 'houseImg',
    data: content.houseImg || require('../../../assets/img/poster/gardenBG2.svg'),
    css: { left: 0, top: 0, width: 370, height: 345 },
  };
  return { ...rest, children: [photo, ...children] };
}
