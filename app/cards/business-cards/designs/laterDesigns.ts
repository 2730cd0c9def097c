/*
 * Holds the six taller designs, 516 high, as data for cardTemplateData. Looks shared by several
 * texts are constants that a design spreads first and then overrides, so the order within such an
 * object matters. Except for CARD9, which has a headline instead, the designs get their two lines
 * at the bottom from footer. CARD6 to CARD8 have only a cover, which is painted over the photo,
 * CARD9 has only a ground, and CARD10 and CARD11 have both.
 */
import type { TextPlace } from '../../../business/posters/canvas/PosterDocument';
import { type CardDesign, line } from './CardDesign';

/**
 * Both phrases are one text here. Its ten full-width characters take 120 at size 12, which leaves
 * 18 of the default width for the blank.
 */
const TAGS = '长按识别 查看优质房源';
const SLOGAN = '专业顾问 0服务费全城带看';
/**
 * Used by CARD6, CARD7 and CARD8, so a change reaches the texts of all three. CARD6 widens the
 * lines of its introduction to 17: below one line of areas, 97 - 15 - 4 = 78 remain, enough for
 * four of them.
 */
const ONE_BELOW_THE_OTHER = { fontSize: 12, lineHeight: 15, color: '#fff' };
/**
 * The look of the prompts on CARD6 to CARD8. It shows only while a text is missing and the card
 * isn't drawn for customers.
 */
const ON_DARK = { borderColor: '#fff', backgroundColor: 'rgba(255, 255, 255, 0.5)', color: '#fff' };

/**
 * Picks the places that are measured from the top before Omit is applied, because Omit on a union
 * keeps only the properties that all its members share.
 */
type Line = Extract<TextPlace, { top: number }>;
type Words = Omit<Line, 'width'> & Partial<Pick<Line, 'width'>>;

/**
 * The default widths stand before the spread, so a width that is passed wins: CARD11 sets 128 for
 * its tags, the others keep 138. A width passed as undefined would also replace the default.
 */
const footer = (tags: Words, slogan: Words) => [
  line(TAGS, { width: 138, ...tags }),
  line(SLOGAN, { width: 190, ...slogan }),
];

/** Black and orange */
const CARD6: CardDesign = {
  name: 'CARD6',
  height: 516,
  photo: { left: 105, top: 0, width: 185, height: 199, photo: { left: 105, top: 0, size: 199 } },
  cover: require('../../../assets/img/cards/card6.svg'),
  userName: { left: 32, top: 232, width: 230, height: 43, fontSize: 24, fontWeight: '800', color: '#333' },
  own: {
    place: { left: 20, top: 297, width: 230, height: 97, gap: 4 },
    areas: ONE_BELOW_THE_OTHER,
    introduction: { ...ONE_BELOW_THE_OTHER, lineHeight: 17, textAlign: 'justify' },
    prompt: ON_DARK,
  },
  words: footer(
    { left: 19, top: 450, fontSize: 12, color: '#fff', textAlign: 'center' },
    { left: 22, top: 473, fontSize: 12, color: '#fff' },
  ),
  code: { left: 228, top: 448, size: 44 },
};

/** The city at night */
const CARD7: CardDesign = {
  name: 'CARD7',
  height: 516,
  photo: { left: 0, top: 36, width: 239, height: 270, photo: { left: -31, top: 36, size: 270 } },
  cover: require('../../../assets/img/cards/card7.svg'),
  userName: { left: 50, top: 194, width: 230, height: 27, fontSize: 20, fontWeight: '800', color: '#fff' },
  own: {
    place: { left: 46, top: 366, width: 214, height: 84, gap: 2 },
    areas: { ...ONE_BELOW_THE_OTHER, fontWeight: '500' },
    introduction: { ...ONE_BELOW_THE_OTHER, fontWeight: '500', textAlign: 'justify' },
    prompt: ON_DARK,
  },
  words: footer(
    { left: 36, top: 457, fontSize: 12, color: '#fff' },
    { left: 36, top: 479, fontSize: 12, fontWeight: '500', color: '#fff' },
  ),
  code: { left: 222, top: 460, size: 40 },
};

/** Black and red */
const CARD8: CardDesign = {
  name: 'CARD8',
  height: 516,
  photo: { left: 0, top: 154, width: 290, height: 260, photo: { left: 0, top: 132, size: 290 } },
  cover: require('../../../assets/img/cards/card8.svg'),
  userName: { isUpright: true, left: 20, top: 170, width: 15, height: 114, fontSize: 14, color: '#fff' },
  own: {
    place: { left: 18, top: 292, width: 226, height: 86, gap: 2 },
    areas: ONE_BELOW_THE_OTHER,
    introduction: { ...ONE_BELOW_THE_OTHER, textAlign: 'justify' },
    prompt: ON_DARK,
  },
  words: footer(
    { left: 14, top: 436, fontSize: 12, color: '#fff', textAlign: 'center' },
    { left: 14, top: 459, fontSize: 12, color: '#F0474B' },
  ),
  code: { left: 234, top: 430, size: 46 },
};

/**
 * Without "as const", textAlign would be a plain string and no longer fit the style types.
 * Centring also reaches the prompts of CARD9, since ownTexts keeps that alignment and drops any
 * other.
 */
const MIDDLE = { fontSize: 12, color: '#030303', textAlign: 'center' } as const;

/** White and navy */
const CARD9: CardDesign = {
  name: 'CARD9',
  height: 516,
  ground: require('../../../assets/img/cards/card9.svg'),
  photo: {
    left: 99,
    top: 105,
    width: 96,
    height: 96,
    borderRadius: 48,
    photo: { left: 67, top: 105, size: 160 },
  },
  userName: {
    left: 30,
    top: 230,
    width: 230,
    height: 20,
    fontSize: 15,
    fontWeight: '500',
    color: '#030303',
    textAlign: 'center',
  },
  own: {
    place: { left: 30, top: 270, width: 230, height: 88, gap: 2 },
    areas: { ...MIDDLE, lineHeight: 15 },
    introduction: { ...MIDDLE, lineHeight: 16 },
    prompt: { borderColor: '#333', backgroundColor: '#e8eaec', color: '#111' },
  },
  words: [
    line('客户第一 诚挚服务', {
      left: 20,
      top: 39,
      width: 250,
      fontSize: 24,
      color: '#fff',
      textAlign: 'center',
    }),
  ],
  code: { left: 120, top: 364, size: 52 },
};

/**
 * The texts of CARD10 are placed from the bottom: the box spans 516 - 84 - 86 = 346 to 432, so it
 * ends above the footer at 451.
 */
const INK = { fontSize: 12, fontWeight: '500', color: '#030303' } as const;

/** Ink and gold on paper */
const CARD10: CardDesign = {
  name: 'CARD10',
  height: 516,
  ground: require('../../../assets/img/cards/card10.svg'),
  photo: { left: 92, top: 77, width: 198, height: 275, photo: { left: 46, top: 77, size: 290 } },
  cover: require('../../../assets/img/cards/card10Cover.svg'),
  userName: { left: 13, top: 252, width: 102, height: 32, fontSize: 19, fontWeight: '400', color: '#030303' },
  own: {
    place: { left: 14, bottom: 84, width: 270, height: 86, gap: 2 },
    areas: { ...INK, lineHeight: 15, width: 230 },
    introduction: { ...INK, lineHeight: 17 },
    prompt: { borderColor: '#333', backgroundColor: '#fff', color: '#111' },
  },
  words: footer(
    { left: 75, top: 451, fontSize: 12, color: '#030303' },
    { left: 75, top: 475, fontSize: 12, color: '#030303' },
  ),
  code: { left: 14, top: 447, size: 53 },
};

/**
 * For the texts of CARD11. Its lonePlace applies when there are no area rows, which happens only
 * for customers, as the broker gets a prompt instead. It starts one line of 15 lower and ends at
 * the same height: 313 + 82 = 328 + 67 = 395.
 */
const SMALL = { fontSize: 11, lineHeight: 15, fontWeight: '500', color: '#fff' } as const;

/** Sky blue */
const CARD11: CardDesign = {
  name: 'CARD11',
  height: 516,
  ground: require('../../../assets/img/cards/card11.svg'),
  photo: {
    left: 66.5,
    top: 158.5,
    width: 173,
    height: 173,
    borderRadius: 86.5,
    photo: { left: 8, top: 152.5, size: 290 },
  },
  cover: require('../../../assets/img/cards/card11Cover.svg'),
  userName: { left: 18, top: 120, width: 98, height: 41, fontSize: 17, fontWeight: '600', color: '#030303' },
  own: {
    place: { left: 34, top: 313, width: 240, height: 82 },
    // Below the texts on the plate.
    lonePlace: { left: 34, top: 328, width: 240, height: 67 },
    areas: { ...SMALL, indent: 60, width: 172 },
    introduction: { ...SMALL, indent: 20, width: 210 },
    prompt: { borderColor: '#a3fff7', backgroundColor: '#4fc7f9', color: '#fff' },
  },
  words: [
    line('个人简介', {
      left: 16,
      top: 301,
      width: 72,
      fontSize: 14,
      fontWeight: '600',
      color: '#00A0E9',
      textAlign: 'center',
    }),
    ...footer(
      {
        left: 18,
        top: 453,
        width: 128,
        fontSize: 11,
        fontWeight: '600',
        color: '#00A0E9',
        textAlign: 'center',
      },
      { left: 18, top: 475, fontSize: 12, color: '#fff' },
    ),
  ],
  code: { left: 219, top: 446, size: 53 },
};

/**
 * CARD6 is the first of all cardDesigns. One more design in this list would move CARD1 from index
 * 6 to 7.
 */
export const laterDesigns = [CARD6, CARD7, CARD8, CARD9, CARD10, CARD11];
