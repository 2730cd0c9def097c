import type { PosterLayout } from './housePosterData';

/** A white card before a blue city. */
const blueCity: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg001.svg'),
  houseTitle: {
    left: 66,
    width: 488,
    top: 191,
    height: 96,
    fontSize: 45,
    fontWeight: 'bold',
    color: '#1D3D8F',
  },
  figures: {
    columns: [66, 263, 405, 564],
    label: { baseline: 334, fontSize: 22, color: '#909396' },
    value: { baseline: 378, fontSize: 33, fontWeight: '600', color: '#333333' },
    priceColor: '#FB6041',
  },
  houseImg: { left: 66, top: 404, width: 488, height: 320, borderRadius: 8 },
  features: {
    left: 66,
    top: 746,
    width: 488,
    look: {
      fontSize: 19,
      color: '#5B86B8',
      backgroundColor: '#EAF2FC',
      borderRadius: 4,
      leadColor: '#376DEA',
      leadTextColor: '#fff',
    },
  },
  userImg: { left: 510, top: 138, size: 44, borderColor: '#DCE8FF' },
  userName: {
    left: 280,
    width: 220,
    baseline: 168,
    fontSize: 22,
    fontWeight: '600',
    color: '#333333',
    textAlign: 'right',
  },
  ewmImg: { left: 246, top: 836, size: 128 },
  desc: { left: 60, width: 500, baseline: 1010, fontSize: 20, color: '#fff', textAlign: 'center' },
};

/** A large picture under a blue arch. */
const blueArch: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg002.svg'),
  houseTitle: {
    left: 50,
    width: 520,
    top: 512,
    height: 140,
    fontSize: 45,
    fontWeight: '600',
    color: '#1B2747',
    textAlign: 'center',
  },
  figures: {
    columns: [50, 227, 404, 580],
    label: { baseline: 688, fontSize: 20, color: '#909396', textAlign: 'center' },
    value: { baseline: 735, fontSize: 33, fontWeight: '600', color: '#333333', textAlign: 'center' },
    priceColor: '#FB6041',
  },
  houseImg: { left: 60, top: 157, width: 500, height: 331, borderRadius: 15 },
  features: {
    left: 61,
    top: 782,
    width: 498,
    alignItems: 'center',
    look: {
      fontSize: 19,
      color: '#376DEA',
      borderColor: '#9DBBF7',
      borderRadius: 17,
      leadColor: '#376DEA',
      leadTextColor: '#fff',
    },
  },
  userImg: { left: 61, top: 920, size: 76 },
  userName: { left: 152, width: 260, baseline: 954, fontSize: 27, fontWeight: 'bold', color: '#1B2747' },
  desc: { left: 152, width: 270, baseline: 986, fontSize: 18, color: '#53617F' },
  ewmImg: { left: 434, top: 895, size: 120 },
};

/** A cream card on champagne. */
const champagne: PosterLayout = {
  posterBg: require('../../../assets/img/poster/gxbg003.svg'),
  houseTitle: {
    left: 66,
    width: 488,
    top: 142,
    height: 86,
    fontSize: 45,
    fontWeight: '600',
    color: '#583613',
  },
  figures: {
    columns: [66, 263, 408, 564],
    label: { baseline: 276, fontSize: 20, color: '#A08A6E' },
    value: { baseline: 322, fontSize: 33, fontWeight: '600', color: '#583613' },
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
    columns: [43, 253, 408, 587],
    label: { baseline: 276, fontSize: 21, color: '#B9AE93' },
    value: { baseline: 326, fontSize: 33, fontWeight: '600', color: '#FFF1C9' },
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
  userName: { left: 144, width: 270, baseline: 901, fontSize: 27, fontWeight: '600', color: '#FFF6DC' },
  desc: { left: 144, width: 280, baseline: 934, fontSize: 18, color: '#B9AE93' },
  ewmImg: { left: 440, top: 846, size: 120 },
};

export const houseLayouts = [blueCity, blueArch, champagne, night];
