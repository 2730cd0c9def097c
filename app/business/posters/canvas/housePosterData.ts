/*
 * Combines a poster's content with one layout into a document of 620 by 1055. The layout supplies
 * places and colours, the content supplies texts and pictures, and the figures are spread over
 * columns whose widths depend on what is known.
 */
import { figureColumns } from '../pieces/figureColumns';
import { knownFigures, type PosterContent } from '../PosterContent';
import { UNIT_SIZE } from './CanvasText';
import type { Box, Disc, PosterDocument, TagsPlace, TextPlace } from './PosterDocument';

/**
 * Has no left or width, as these come from the column of each figure. The baseline is required:
 * values can get another font size from figureColumns and still stand on one line.
 */
type Line = Omit<TextPlace, 'left' | 'width'> & { baseline: number };

/** The common style of price, area and position. */
type Figures = {
  left: number;
  width: number;
  label: Line;
  value: Line;
  priceColor: string;
};

/** Places and colours of all items. */
type Places = {
  houseTitle: TextPlace;
  figures: Figures;
  houseImg: Box & { borderRadius: number };
  features: TagsPlace;
  userImg: Disc & { borderColor?: string };
  userName: TextPlace;
  desc: TextPlace;
  ewmImg: Disc;
};

export type PosterLayout = Places & {
  posterBg: number;
  /** Replaces some places if there are no features to show. */
  bare: Partial<Places>;
};

const GAP = 22;
const noHouse = require('../../../assets/img/poster/noHouse.svg');

function figureItems(content: PosterContent, { left, width, label, value, priceColor }: Figures) {
  const figures = knownFigures(content);
  const row = { width, fontSize: value.fontSize, labelSize: label.fontSize, unitSize: UNIT_SIZE, gap: GAP };
  return figureColumns(figures, row).flatMap((column, index): PosterDocument['children'] => {
    const figure = figures[index];
    const place = { left: left + column.left, width: column.width };
    // Compares objects, not labels, so knownFigures must pass on the content's own price object
    // for it to get its colour.
    const color = figure === content.price ? priceColor : value.color;
    return [
      { type: 'text', data: figure.label, css: { ...label, ...place } },
      {
        type: 'text',
        data: figure.value,
        unit: figure.unit,
        css: { ...value, ...place, color, fontSize: column.fontSize },
      },
    ];
  });
}

/** Fills a design with the content of a house or shared office. */
export function getPosterData(content: PosterContent, layout: PosterLayout): PosterDocument {
  const isBare = !content.features.length && !content.shopKind;
  // The merge is shallow: a place in `bare` replaces the whole normal place, not single fields of
  // it. If there are tags, `isBare &&` gives false, and spreading that adds nothing.
  const places = { ...layout, ...(isBare && layout.bare) };
  return {
    posterBg: layout.posterBg,
    posterWidth: 620,
    posterHeight: 1055,
    children: [
      { type: 'text', data: content.houseTitle, css: places.houseTitle },
      ...figureItems(content, places.figures),
      { type: 'houseImg', data: content.houseImg || noHouse, css: places.houseImg },
      { type: 'textList', data: content.features, lead: content.shopKind, css: places.features },
      { type: 'userImg', data: content.userImg, css: places.userImg },
      { type: 'text', data: content.userName, css: places.userName },
      { type: 'text', data: content.posterDesc, css: places.desc },
      { type: 'ewmImg', data: content.ewmImg, css: places.ewmImg },
    ],
  };
}
