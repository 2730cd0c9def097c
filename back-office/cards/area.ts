import type { Area } from '../area.ts';
import type { Office } from '../office.ts';
import { joined } from '../tables/joined.ts';
import { cardAnswers, openBusinessCards } from './businessCards.ts';
import { momentsAnswers, posters, texts } from './moments.ts';

function open(office: Pick<Office, 'account'>) {
  return { businessCards: openBusinessCards(office), posters, texts };
}

/** What brokers show of themselves: their business cards, and pictures and texts for their moments. */
export const cards: Area<typeof open> = { open, answers: joined(cardAnswers, momentsAnswers) };
