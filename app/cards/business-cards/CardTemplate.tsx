import { PosterCanvas } from '../../business/posters/canvas/PosterCanvas';
import { screen } from '../../core/native/metrics';
import { CARD_WIDTH, type CardContent, cardTemplateData } from './cardTemplateData';
import type { CardDesign } from './designs/CardDesign';

/** The full width of a card. It keeps its proportions on every phone. */
export const FULL_WIDTH = Math.round((CARD_WIDTH * screen.width) / 375);

type Props = CardContent & { design: CardDesign; width?: number };

export const CardTemplate = ({ design, width = FULL_WIDTH, ...content }: Props) => (
  <PosterCanvas data={cardTemplateData(design, content)} width={width} />
);
