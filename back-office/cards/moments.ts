/*
 * Lays out the posters and texts for WeChat moments once, when the module loads, from the type
 * lists and the words in `momentsWords.ts`. The answers filter these lists by type and cut a page
 * from them. They never change a record.
 */
import {
  type AssistantPosterRecord,
  type AssistantQuotationRecord,
  HIGHER_SINCE,
} from '../../app/domain/moments.ts';
import { type Answers, page } from '../answers.ts';
import { address } from '../pictures/address.ts';
import { posterWords, quotations } from './momentsWords.ts';

const WEEK = 7 * 24 * 3600 * 1000;

/**
 * `count` is how many posters are made of a type. `TEAM` has none, so it is offered as a type but
 * its page is empty.
 */
const posterTypes = [
  { id: 'GREETING', name: '早安问候', count: 45 },
  { id: 'OFFICE', name: '好房推荐', count: 12 },
  { id: 'FESTIVAL', name: '节日祝福', count: 9 },
  { id: 'MARKET', name: '选址干货', count: 8 },
  { id: 'TEAM', name: '团队风采', count: 0 },
] as const;

export type PosterType = (typeof posterTypes)[number]['id'];

/**
 * There is no `FESTIVAL` among the texts, so asking for texts of that type finds nothing.
 */
const quotationTypes = [
  { id: 'GREETING', name: '早安问候' },
  { id: 'OFFICE', name: '房源文案' },
  { id: 'MARKET', name: '行业观点' },
  { id: 'TEAM', name: '团队招募' },
] as const;

export type QuotationType = (typeof quotationTypes)[number]['id'];

type Typed<Item, Type> = Item & { type: Type };

export const posters = posterTypes.flatMap(({ id: type, count }) =>
  Array.from({ length: count }, (_, index): Typed<AssistantPosterRecord, PosterType> => {
    const id = `${type}-${index + 1}`;
    // The newest first. About a third are older than `HIGHER_SINCE` and have the lower format.
    const createTime = HIGHER_SINCE + (Math.ceil(count * 0.7) - index) * WEEK;
    const written = posterWords[type];
    // With ten texts, index 23 would be turn 2, place 3, and so scene 1 + 5 % 6 = 6. One turn
    // earlier the same text has scene 5.
    const [turn, place] = [Math.floor(index / written.length), index % written.length];
    // Of 45 greetings, index 32 is created exactly at `HIGHER_SINCE` and still counts as high; the
    // twelve after it are lower.
    const kind = createTime < HIGHER_SINCE ? 'poster' : 'highPoster';
    // Words that come again have another of the six scenes.
    const scene = 1 + ((turn + place) % 6);
    // Type, scene and words all travel in the picture's address, so they have to be encoded.
    const name = encodeURIComponent([type, scene, ...written[place]].join(' '));
    return { id, type, createTime, imgUrl: address(`/pictures/${kind}/${name}.svg!vmra_{size}`) };
  }),
);

/**
 * The T keeps these ids apart from those of posters: `OFFICE-T1` and `OFFICE-1`.
 */
export const texts = quotationTypes.flatMap(({ id: type }) =>
  quotations[type].map((text, index): Typed<AssistantQuotationRecord, QuotationType> => ({
    id: `${type}-T${index + 1}`,
    type,
    text,
  })),
);

/**
 * Without a type, or with an empty one, all items stay.
 */
const ofType = <Item extends { type: string }>(items: Item[], type?: string) =>
  items.filter((item) => !type || item.type === type);

export const momentsAnswers: Answers = {
  'GET /openapi/combo/enums/queryPosterTypeEnum': () => posterTypes.map(({ id, name }) => ({ id, name })),
  'GET /openapi/combo/enums/queryQuotationTypeEnum': () =>
    quotationTypes.map(({ id, name }) => ({ id, name })),
  'GET /security/moments/pagePoster': ({ office, query }) =>
    page(ofType(office.cards.posters, query.momentsTypeEnum), query),
  'GET /security/moments/pageQuotation': ({ office, query }) =>
    page(ofType(office.cards.texts, query.momentsTypeEnum), query),
};
