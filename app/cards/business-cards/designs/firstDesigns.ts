/*
 * Holds five card designs as plain data, which cardTemplateData turns into a poster. It paints in
 * a fixed order: ground, photo, cover, name, the broker's texts, fixed words, code. CARD5 has a
 * cover and no ground, so its picture lies over the photo; the others have their picture below. In
 * a round photo the borderRadius is half the width (119 and 59.5 on CARD1), so both must change
 * together. The inner photo is a square that covers the frame on all sides: on CARD1 it runs from
 * 116 to 306, the frame from 151.5 to 270.5.
 */
import { type CardDesign, line, upright } from './CardDesign';

/**
 * Shared by CARD1, CARD2 and CARD4, each with its own place and font size, so a longer text must
 * fit all three boxes. It has twelve full-width characters and a digit. At size 11 these take 132
 * and the digit, within the 154 of CARD4; at size 10 they take 120 and the digit, within the 144
 * of CARD2.
 */
const SLOGAN = '专业顾问、0服务费全城带看';

/** Royal blue and yellow */
const CARD1: CardDesign = {
  name: 'CARD1',
  height: 464,
  ground: require('../../../assets/img/cards/card1.svg'),
  photo: {
    left: 151.5,
    top: 130.5,
    width: 119,
    height: 119,
    borderRadius: 59.5,
    photo: { left: 116, top: 110, size: 190 },
  },
  userName: { left: 21, top: 178, width: 106, height: 33, fontSize: 15, fontWeight: '600', color: '#333' },
  own: {
    place: { left: 25.5, top: 264, width: 238, height: 96, gap: 3 },
    areas: { fontSize: 13, lineHeight: 16, color: '#fff' },
    introduction: { fontSize: 13, lineHeight: 20, color: '#fff', textAlign: 'justify' },
    prompt: { borderColor: '#FFE63B', backgroundColor: '#CAC6AA', color: '#030000' },
  },
  words: [
    line('找办公室 全免佣', {
      left: 16.5,
      top: 49,
      width: 262,
      fontSize: 32.77,
      fontWeight: '600',
      color: '#fff',
    }),
    line('您的专业咨询平台', { left: 16.5, top: 92, width: 262, fontSize: 22.95, color: '#fff' }),
    line('长按识别', { left: 119, top: 402, width: 48, fontSize: 11, color: '#030000' }),
    line('查看优质房源', { left: 170, top: 402, width: 80, fontSize: 11, color: '#030000' }),
    line(SLOGAN, { left: 119, top: 418, width: 160, fontSize: 11, color: '#030000' }),
    upright(
      ['房源店铺'],
      { left: 76.5, top: 395, width: 12 },
      { fontSize: 11, lineHeight: 12, color: '#030000' },
    ),
  ],
  code: { left: 20.5, top: 392.5, size: 49.5 },
};

/** Lavender */
const CARD2: CardDesign = {
  name: 'CARD2',
  height: 464,
  ground: require('../../../assets/img/cards/card2.svg'),
  photo: {
    left: 105,
    top: 77.5,
    width: 85,
    height: 85,
    borderRadius: 42.5,
    photo: { left: 87.5, top: 70, size: 120 },
  },
  userName: {
    left: 20,
    top: 166,
    width: 250,
    height: 30,
    fontSize: 22,
    fontWeight: '600',
    color: '#333',
    textAlign: 'center',
  },
  own: {
    place: { left: 33, top: 215, width: 230, height: 113, gap: 8 },
    areaLabel: { data: ' 擅长商圈 ', css: { fontSize: 12, color: '#fff', backgroundColor: '#6B64B6' } },
    areas: { fontSize: 13, lineHeight: 17, color: '#333', minHeight: 24 },
    introduction: { fontSize: 13, lineHeight: 18, color: '#333', textAlign: 'justify' },
    prompt: { borderColor: '#5550A3', backgroundColor: '#F0EFFF', color: '#393535' },
  },
  words: [
    line('我的房源店铺', { left: 38, top: 350, width: 140, fontSize: 12, fontWeight: 'bold', color: '#333' }),
    line('长按识别', { left: 38, top: 366, width: 60, fontSize: 14.5, fontWeight: '600', color: '#5550A3' }),
    line('查看优质房源', { left: 98, top: 369, width: 80, fontSize: 11.5, color: '#333' }),
    line(SLOGAN, { left: 38, top: 387, width: 144, fontSize: 10, color: '#333' }),
  ],
  code: { left: 186.5, top: 342, size: 68 },
};

/**
 * The look that the areas and the introduction of CARD3 have in common. It has no line height, so
 * each of them adds its own after the spread, 16 and 20. The name above sets the same font family
 * by itself, so a change of font has to be made there too. Its label is part of the same text: at
 * size 15, a width of 190 has room for twelve full-width characters in a line, and 我是 takes two of
 * them.
 */
const BY_HAND = { fontSize: 13, fontFamily: 'TsangerXWZ', color: '#333' } as const;

/** A page of a notebook */
const CARD3: CardDesign = {
  name: 'CARD3',
  height: 464,
  ground: require('../../../assets/img/cards/card3.svg'),
  photo: {
    left: 154.5,
    top: 64.5,
    width: 89,
    height: 89,
    borderRadius: 44.5,
    photo: { left: 129, top: 54, size: 140 },
  },
  userName: {
    label: '我是',
    left: 56,
    top: 172.5,
    width: 190,
    height: 24,
    fontSize: 15,
    fontFamily: 'TsangerXWZ',
    color: '#00A0E9',
  },
  own: {
    place: { left: 57, top: 223.5, width: 175, height: 114, gap: 5 },
    areas: { ...BY_HAND, lineHeight: 16 },
    introduction: { ...BY_HAND, lineHeight: 20, textAlign: 'justify' },
    quotes: '#9BD9F7',
    prompt: { borderColor: '#34ABEB', backgroundColor: '#E4F5FB', color: '#333' },
  },
  words: [],
  code: { left: 30.5, top: 355, size: 56 },
};

/** A ticket on amber */
const CARD4: CardDesign = {
  name: 'CARD4',
  height: 464,
  ground: require('../../../assets/img/cards/card4.svg'),
  photo: {
    left: 32,
    top: 140,
    width: 80,
    height: 80,
    borderRadius: 3,
    photo: { left: 2, top: 127, size: 140 },
  },
  userName: {
    left: 128,
    top: 136,
    width: 130,
    height: 33,
    fontSize: 20,
    fontWeight: '600',
    color: '#F89A06',
  },
  own: {
    place: { left: 128, top: 194, width: 130, height: 54 },
    areas: { fontSize: 12, lineHeight: 18, color: '#333' },
    introductionPlace: { left: 32, top: 252, width: 230, height: 70 },
    introduction: { fontSize: 13, lineHeight: 18, color: '#333', textAlign: 'justify' },
    prompt: { borderColor: '#ffc76c', backgroundColor: 'rgba(255, 255, 255, 0.5)', color: '#ffc76c' },
  },
  words: [
    line('找办公室 全免佣', {
      left: 23,
      top: 43,
      width: 246,
      fontSize: 30,
      fontWeight: '600',
      color: '#1A1A1A',
    }),
    line('您的专业咨询平台', {
      left: 22.5,
      top: 86,
      width: 246,
      fontSize: 15,
      fontWeight: '500',
      color: '#1A1A1A',
    }),
    line('长按识别', {
      left: 33.5,
      top: 353,
      width: 60,
      fontSize: 12,
      fontWeight: 'bold',
      color: '#333',
      textAlign: 'center',
    }),
    line('查看优质房源', { left: 103, top: 354, width: 80, fontSize: 11.5, color: '#333' }),
    line(SLOGAN, { left: 32, top: 380, width: 154, fontSize: 11, color: '#333' }),
    line('房源店铺', { left: 190, top: 411, width: 65, fontSize: 10, color: '#9FA5B7', textAlign: 'center' }),
  ],
  code: { left: 190, top: 340, size: 65 },
};

/** A porthole in teal */
const CARD5: CardDesign = {
  name: 'CARD5',
  height: 464,
  photo: { left: 55.5, top: 118, width: 179, height: 179, photo: { left: 55.5, top: 118, size: 179 } },
  cover: require('../../../assets/img/cards/card5.svg'),
  userName: {
    left: 26,
    top: 133,
    width: 93,
    height: 30,
    fontSize: 18,
    fontWeight: '800',
    color: '#333',
    textAlign: 'center',
  },
  own: {
    place: { left: 33, top: 340, width: 225, height: 106, gap: 1 },
    areas: { fontSize: 14, lineHeight: 16, color: '#111', minHeight: 22 },
    introduction: { fontSize: 14, lineHeight: 20, color: '#111', textAlign: 'justify' },
    quotes: '#9BE5DD',
    prompt: { borderColor: '#a3fff7', backgroundColor: '#18c8b9', color: '#111' },
  },
  words: [
    line('找办公室 全免佣', {
      left: 38,
      top: 44,
      width: 240,
      fontSize: 32,
      fontFamily: 'PangMenZhengDao',
      color: '#fff',
    }),
    upright(
      ['房源店铺'],
      { left: 259, bottom: 176, width: 11 },
      { fontSize: 10, lineHeight: 13, color: '#fff' },
    ),
    upright(
      ['长按识别', '查看优质房源'],
      { left: 272, bottom: 176, width: 14, gap: 6 },
      { fontSize: 11, lineHeight: 13, color: '#fff' },
    ),
  ],
  code: { left: 197, top: 241.5, size: 52 },
};

/**
 * In cardDesigns these follow the six later designs, so CARD1 is at index 6 and CARD5 at index 10.
 * Putting a design in between, or taking one out, moves those behind it and with them whatever
 * counts by position. All five are 464 high while the later ones are 516, so the height of a
 * poster has to be read from its design. CARD4 is the only one with an introductionPlace: ownTexts
 * then makes two boxes, where the others stack both texts in one.
 */
export const firstDesigns = [CARD1, CARD2, CARD3, CARD4, CARD5];
