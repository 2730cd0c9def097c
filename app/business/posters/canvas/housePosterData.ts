import { knownFigures, type PosterContent } from '../PosterContent';
import type { Box, Disc, PosterDocument, TagsPlace, TextPlace } from './PosterDocument';

type Line = Omit<TextPlace, 'left' | 'width'> & { baseline: number };

/** What price, area and position have in common. */
type Figures = {
  /** Where each begins, and where the last one ends. */
  columns: [price: number, area: number, position: number, end: number];
  label: Line;
  value: Line;
  priceColor: string;
};

/** Where everything stands in one design of a poster, and in which colours. */
export type PosterLayout = {
  posterBg: number;
  houseTitle: TextPlace;
  figures: Figures;
  houseImg: Box & { borderRadius: number };
  features: TagsPlace;
  userImg: Disc & { borderColor?: string };
  userName: TextPlace;
  desc: TextPlace;
  ewmImg: Disc;
};

const GAP = 10;

function figureItems(content: PosterContent, { columns, label, value, priceColor }: Figures) {
  return knownFigures(content).flatMap((figure, index): PosterDocument['children'] => {
    const column = { left: columns[index], width: columns[index + 1] - columns[index] - GAP };
    const color = figure === content.price ? priceColor : value.color;
    return [
      { type: 'text', data: figure.label, css: { ...label, ...column } },
      { type: 'text', data: figure.value, unit: figure.unit, css: { ...value, ...column, color } },
    ];
  });
}

/** Fills a design for houses and shared offices. */
export const getPosterData = (content: PosterContent, layout: PosterLayout): PosterDocument => ({
  posterBg: layout.posterBg,
  posterWidth: 620,
  posterHeight: 1055,
  children: [
    { type: 'text', data: content.houseTitle, css: layout.houseTitle },
    ...figureItems(content, layout.figures),
    { type: 'houseImg', data: content.houseImg, css: layout.houseImg },
    { type: 'textList', data: content.features, lead: content.shopKind, css: layout.features },
    { type: 'userImg', data: content.userImg, css: layout.userImg },
    { type: 'text', data: content.userName, css: layout.userName },
    { type: 'text', data: content.posterDesc, css: layout.desc },
    { type: 'ewmImg', data: content.ewmImg, css: layout.ewmImg },
  ],
});
