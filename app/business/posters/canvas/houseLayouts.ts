/*
 * Describes four designs for the same content, as plain coordinates and colours on the page of 620
 * by 1055 that getPosterData sets up. That function reads the places one by one and lays those in
 * `bare` over them if there are neither features nor a shop kind. Three designs then use the free
 * row of tags for a taller picture: the brochure's grows from 360 to 410. The warm design keeps
 * its picture and moves title and figures down instead. Positions are absolute, so moving one item
 * doesn't shift its neighbours.
 */
import type { PosterLayout } from './housePosterData';

/** A brochure: the picture reaches the edge of the page, half of it on green. */
const brochure: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg001.svg'),
  houseTitle: {
    left: 66,
    width: 488,
    top: 132,
    height: 116,
    fontSize: 48,
    fontWeight: 'bold',
    color: '#0C463B',
  },
  figures: {
    left: 66,
    width: 488,
    label: { baseline: 306, fontSize: 21, color: '#7C918A' },
    value: { baseline: 351, fontSize: 38, fontWeight: '600', color: '#21403A' },
    priceColor: '#F0552F',
  },
  houseImg: { left: 66, top: 384, width: 570, height: 360, borderRadius: 12 },
  features: {
    left: 66,
    top: 770,
    width: 488,
    look: {
      fontSize: 19,
      color: '#DDF3EB',
      borderColor: '#5E9F90',
      borderRadius: 4,
      leadColor: '#DDF3EB',
      leadTextColor: '#0C5245',
    },
  },
  userImg: { left: 510, top: 58, size: 44, borderColor: '#CFE3DB' },
  userName: {
    left: 280,
    width: 220,
    top: 58,
    height: 44,
    fontSize: 23,
    fontWeight: '600',
    color: '#21403A',
    textAlign: 'right',
  },
  ewmImg: { left: 246, top: 838, size: 128 },
  desc: { left: 60, width: 500, baseline: 1012, fontSize: 20, color: '#DDF3EB', textAlign: 'center' },
  bare: { houseImg: { left: 66, top: 384, width: 570, height: 410, borderRadius: 12 } },
};

/**
 * Kept apart from the layout because `bare` needs it a second time. A place in `bare` replaces the
 * normal one as a whole, so it has to repeat the width, font and colour even though just `top`
 * changes, from 522 to 540. `as const` keeps values such as 'center' as literal types instead of
 * widening them to string.
 */
const warmTitle = {
  left: 50,
  width: 520,
  top: 522,
  height: 112,
  fontSize: 48,
  fontWeight: '600',
  color: '#3A2A24',
  textAlign: 'center',
} as const;

/**
 * Shared with `bare` for the same reason as the title, but nested: label and value are spread
 * again there, or they would lose their fonts and colours. Without tags the baselines move from
 * 680 to 720 and from 728 to 770, which uses the room of the tags that otherwise begin at 778. The
 * picture ends at 488 either way, so the texts spread out below it.
 */
const warmFigures = {
  left: 50,
  width: 520,
  label: { baseline: 680, fontSize: 21, color: '#9A8D86', textAlign: 'center' },
  value: { baseline: 728, fontSize: 38, fontWeight: '600', color: '#3A2A24', textAlign: 'center' },
  priceColor: '#F0502A',
} as const;

/** A large picture under an arch in warm colours. */
const warmArch: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg002.svg'),
  houseTitle: warmTitle,
  figures: warmFigures,
  houseImg: { left: 60, top: 157, width: 500, height: 331, borderRadius: 15 },
  features: {
    left: 61,
    top: 778,
    width: 498,
    alignItems: 'center',
    look: {
      fontSize: 19,
      color: '#E4562F',
      borderColor: '#FFBFA3',
      borderRadius: 17,
      leadColor: '#F4663A',
      leadTextColor: '#fff',
    },
  },
  userImg: { left: 61, top: 920, size: 76 },
  userName: {
    left: 152,
    width: 260,
    top: 920,
    height: 47,
    fontSize: 27,
    fontWeight: 'bold',
    color: '#3A2A24',
  },
  desc: { left: 152, width: 270, baseline: 986, fontSize: 18, color: '#8A6F62' },
  ewmImg: { left: 434, top: 895, size: 120 },
  bare: {
    houseTitle: { ...warmTitle, top: 540 },
    figures: {
      ...warmFigures,
      label: { ...warmFigures.label, baseline: 720 },
      value: { ...warmFigures.value, baseline: 770 },
    },
  },
};

/** A cream card on a champagne background. */
const champagne: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg003.svg'),
  houseTitle: {
    left: 66,
    width: 488,
    top: 141,
    height: 88,
    fontSize: 45,
    fontWeight: '600',
    color: '#583613',
  },
  figures: {
    left: 66,
    width: 488,
    label: { baseline: 276, fontSize: 20, color: '#A08A6E' },
    value: { baseline: 322, fontSize: 38, fontWeight: '600', color: '#583613' },
    priceColor: '#EE4815',
  },
  houseImg: { left: 66, top: 348, width: 488, height: 320, borderRadius: 8 },
  features: {
    left: 66,
    top: 688,
    width: 488,
    look: {
      fontSize: 18,
      color: '#8A5A25',
      backgroundColor: '#F7EAD4',
      borderRadius: 4,
      leadColor: '#BD8C59',
      leadTextColor: '#fff',
    },
  },
  userImg: { left: 66, top: 744, size: 72, borderColor: '#E9D2AC' },
  userName: { left: 156, width: 390, baseline: 776, fontSize: 25, fontWeight: '600', color: '#583613' },
  desc: { left: 156, width: 390, baseline: 808, fontSize: 20, color: '#8F7350' },
  ewmImg: { left: 246, top: 878, size: 128 },
  bare: { houseImg: { left: 66, top: 348, width: 488, height: 372, borderRadius: 8 } },
};

/** Gold on a night sky. */
const night: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg004.svg'),
  houseTitle: {
    left: 43,
    width: 534,
    top: 124,
    height: 98,
    fontSize: 52,
    fontWeight: '600',
    color: '#FFF6DC',
  },
  figures: {
    left: 43,
    width: 534,
    label: { baseline: 276, fontSize: 21, color: '#B9AE93' },
    value: { baseline: 326, fontSize: 40, fontWeight: '600', color: '#FFF1C9' },
    priceColor: '#FFBC2D',
  },
  houseImg: { left: 43, top: 362, width: 534, height: 348, borderRadius: 5 },
  features: {
    left: 43,
    top: 738,
    width: 534,
    look: {
      fontSize: 19,
      color: '#F3DDA9',
      borderColor: '#8D7646',
      borderRadius: 3,
      leadColor: '#E2B568',
      leadTextColor: '#1B2542',
    },
  },
  userImg: { left: 50, top: 868, size: 76, borderColor: '#E2B568' },
  userName: {
    left: 144,
    width: 270,
    top: 867,
    height: 47,
    fontSize: 27,
    fontWeight: '600',
    color: '#FFF6DC',
  },
  desc: { left: 144, width: 280, baseline: 934, fontSize: 18, color: '#B9AE93' },
  ewmImg: { left: 440, top: 846, size: 120 },
  bare: { houseImg: { left: 43, top: 362, width: 534, height: 416, borderRadius: 5 } },
};

/**
 * A design added here must give a place for every item, since getPosterData reads them without a
 * fallback. `bare` is required too, but may be an empty object if nothing moves when the tags are
 * absent.
 */
export const houseLayouts = [brochure, warmArch, champagne, night];
