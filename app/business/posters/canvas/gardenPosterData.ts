/*
 * Lays out two posters of 370 by 638 that share their title, figures, portrait, name, code and
 * caption. One function builds these common items for a given background and set of text colours.
 * The first design then marks its background as dimmed, while the other puts a photo ahead of the
 * items.
 */
import { figureColumns } from '../pieces/figureColumns';
import { knownFigures, type PosterContent } from '../PosterContent';
import type { PosterDocument, PosterItem } from './PosterDocument';

/** Text colours, for photos or for a white background. */
type Ink = { text: string; soft: string; price: string };

const onPhoto: Ink = { text: '#fff', soft: '#D5DEF2', price: '#FFD27A' };
const onPaper: Ink = { text: '#1B2747', soft: '#6C7A96', price: '#F0552F' };

const MIDDLE = { textAlign: 'center' } as const;

function figureItems(content: PosterContent, ink: Ink) {
  const figures = knownFigures(content);
  // With the offset of 16 added to each column, the row runs from 16 to 354 and leaves the same
  // margin on both sides of the 370 wide page.
  const row = { width: 338, fontSize: 23, labelSize: 12, unitSize: 0, gap: 12 };
  return figureColumns(figures, row).flatMap(({ left, width, fontSize }, index): PosterItem[] => {
    const { label, value } = figures[index];
    const column = { ...MIDDLE, left: 16 + left, width };
    // The price is recognised by identity, not by its label, so knownFigures has to hand on the
    // very object that is in the content. Columns and figures are matched by index.
    const color = figures[index] === content.price ? ink.price : ink.text;
    return [
      { type: 'text', data: label, css: { ...column, baseline: 476, fontSize: 12, color: ink.soft } },
      { type: 'text', data: value, css: { ...column, baseline: 506, fontSize, fontWeight: '600', color } },
    ];
  });
}

const poster = (content: PosterContent, posterBg: string | number, ink: Ink) => ({
  posterBg,
  posterWidth: 370,
  posterHeight: 638,
  children: [
    {
      type: 'text',
      data: content.houseTitle,
      css: {
        ...MIDDLE,
        left: 20,
        width: 330,
        top: 386,
        height: 66,
        fontSize: 33,
        fontWeight: '600',
        color: ink.text,
      },
    },
    ...figureItems(content, ink),
    { type: 'userImg', data: content.userImg, css: { left: 152, top: 307, size: 66 } },
    {
      type: 'text',
      data: content.userName,
      css: {
        ...MIDDLE,
        left: 85,
        width: 200,
        baseline: 375,
        fontSize: 12,
        color: '#6B4E12',
        backgroundColor: '#F8E3B0',
      },
    },
    { type: 'ewmImg', data: content.ewmImg, css: { left: 152, top: 526, size: 68 } },
    {
      type: 'text',
      data: content.posterDesc,
      css: { ...MIDDLE, left: 35, width: 300, baseline: 623, fontSize: 11.5, color: ink.soft },
    },
  ] satisfies PosterItem[] as PosterItem[],
});

/** A design with the building's photo as its background. */
export const getGarenPosterData = (content: PosterContent): PosterDocument => ({
  ...poster(content, content.houseImg || require('../../../assets/img/poster/gardenBG.svg'), onPhoto),
  isDimmed: true,
});

/** A design with the building's photo in the upper half. */
export function getGarenPosterData3(content: PosterContent): PosterDocument {
  const { children, ...rest } = poster(content, require('../../../assets/img/poster/gb001.svg'), onPaper);
  const photo: PosterItem = {
    type: 'houseImg',
    data: content.houseImg || require('../../../assets/img/poster/gardenBG2.svg'),
    css: { left: 0, top: 0, width: 370, height: 345 },
  };
  // The photo ends at 345 and the portrait spans 307 to 373, so the two overlap. The photo
  // therefore stands before the other children.
  return { ...rest, children: [photo, ...children] };
}
