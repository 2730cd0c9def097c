import type { ComponentType } from 'react';

import type { SharePageType } from '../../domain/sharing';
import { FixedPoster } from './fixed/FixedPoster';
import type { PosterProps } from './PosterContent';

/** `name` is what the office counts it by. */
export type PosterDesign = { name: string; Poster: ComponentType<PosterProps> };

const houseDesigns: PosterDesign[] = [{ name: 'p001.jpg', Poster: FixedPoster }];
const gardenDesigns: PosterDesign[] = [{ name: 'g001.jpg', Poster: FixedPoster }];

/** The posters that a broker may choose from, by what he shares. */
export const posterDesigns: Record<SharePageType, PosterDesign[]> = {
  ROOM: houseDesigns,
  SALEROOM: houseDesigns,
  GARDEN: gardenDesigns,
  WEBSITE: houseDesigns,
  SHAREROOM: houseDesigns,
};
