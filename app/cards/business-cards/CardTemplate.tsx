import { PosterCanvas } from '../../business/posters/canvas/PosterCanvas';
import { screen } from '../../core/native/metrics';
import { CARD_WIDTH, type CardContent, cardTemplateData } from './cardTemplateData';
import type { CardDesign } from './designs/CardDesign';

/** How wide a card is that is as large as it gets: it keeps its proportions on every phone. */
export const FULL_WIDTH = Math.round((CARD_WIDTH * screen.width) / 375);

type Props = CardContent & { design: CardDesign; width?: number };

/** The broker's business card in one of its designs. */
export const CardTemplate = ({ design, width = FULL_WIDTH, ...content }: Props) => (
  <PosterCanvas data={cardTemplateData(design, content)} width={width} />
);
