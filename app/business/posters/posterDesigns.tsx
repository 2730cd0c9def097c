import type { ComponentType } from 'react';

import type { SharePageType } from '../../domain/sharing';
import { getGarenPosterData, getGarenPosterData3 } from './canvas/gardenPosterData';
import { houseLayouts } from './canvas/houseLayouts';
import { getPosterData } from './canvas/housePosterData';
import { PosterCanvas } from './canvas/PosterCanvas';
import type { PosterDocument } from './canvas/PosterDocument';
import type { OfficeFormat } from './detailsOf';
import { FixedPoster } from './flowing/FixedPoster';
import type { PosterContent, PosterProps } from './PosterContent';

export type PosterDesign = {
  /** The name of the design in the office's statistics. */
  name: string;
  Poster: ComponentType<PosterProps>;
  /** Replaces some of the texts for shared offices. */
  officeFormat?: OfficeFormat;
};

const onCanvas = (name: string, draw: (content: PosterContent) => PosterDocument): PosterDesign => ({
  name,
  Poster: ({ content }) => <PosterCanvas data={draw(content)} />,
});

const houseDesigns: PosterDesign[] = [
  { name: 'p001.jpg', Poster: FixedPoster },
  ...houseLayouts.map((layout, index) =>
    onCanvas(`r00${index + 2}.jpg`, (content) => getPosterData(content, layout)),
  ),
];
const gardenDesigns = [onCanvas('g001.jpg', getGarenPosterData), onCanvas('g002.jpg', getGarenPosterData3)];

/** The designs that a broker can choose from. The first one is the preview. */
export const posterDesigns: Record<SharePageType, PosterDesign[]> = {
  ROOM: houseDesigns,
  SALEROOM: houseDesigns,
  GARDEN: gardenDesigns,
  WEBSITE: houseDesigns,
  SHAREROOM: houseDesigns,
};
