import type { Area } from '../area.ts';
import type { Office } from '../office.ts';
import { joined } from '../tables/joined.ts';
import { cardAnswers, openBusinessCards } from './businessCards.ts';
import { momentsAnswers, posters, texts } from './moments.ts';

function open(office: Pick<Office, 'account'>) {
  return { businessCards: openBusinessCards(office), posters, texts };
}

/** Business cards of brokers, and pictures and texts that they post to their WeChat moments. */
export const cards: Area<typeof open> = { open, answers: joined(cardAnswers, momentsAnswers) };
