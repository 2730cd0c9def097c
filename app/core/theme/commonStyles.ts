/*
 * Builds one sheet of small styles, from single font sizes to whole overlays, that are picked by
 * name. The fragments above the sheet are spread into several entries, so a change to one reaches
 * all of these, and whatever an entry writes after the spread wins. Sizes taken from `screen` are
 * copied once, when the module loads, and don't follow a later change.
 */
import { StyleSheet } from 'react-native';

import { screen } from '../native/metrics';
import { isIOS } from '../native/platform';

/**
 * The thinnest line that the phone can draw, a fraction of a point on dense screens: a third of
 * one where a point has three pixels.
 */
const thin = StyleSheet.hairlineWidth;
const yellow = '#ffc601';

/**
 * Without `as const` the values would widen to plain strings, which the style types refuse once
 * this is spread into an entry.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * The opacity holds for the whole view, so anything put inside an overlay turns pale as well. The
 * entries add the size: one takes the screen's width and height, the other stretches to its
 * parent's edges and is at least as high as the screen.
 */
const overlay = { position: 'absolute', top: 0, left: 0, backgroundColor: '#999', opacity: 0.4 } as const;
/**
 * The radius is half of the width and height, so all three have to change together or the shape is
 * no longer round.
 */
const circle = { width: 16, height: 16, borderRadius: 8, borderWidth: thin };
/**
 * A view without a size consists of its borders alone. The transparent ones at the sides cut the
 * third, coloured one into a triangle 10 wide and 8 high; a bottom border points up, a top border
 * down.
 */
const triangle = { width: 0, height: 0, borderLeftWidth: 5, borderRightWidth: 5, borderColor: 'transparent' };

/** Named styles of earlier screens. New ones take sizes and colours from the theme. */
export const commonStyles = StyleSheet.create({
  // Rows
  normalBox: { flexDirection: 'row', alignItems: isIOS ? 'baseline' : 'center' },
  boxCenter: row,
  boxBetween: { ...row, justifyContent: 'space-between' },

  // Texts
  normalTxt: { fontSize: 15, color: '#333' },
  normalTxt1: { fontSize: 16, color: '#333' },
  normalTxt2: { fontSize: 15, color: '#333' },
  labelTxt: { fontSize: 15, color: '#333' },
  text10: { fontSize: 10 },
  text12: { fontSize: 12 },
  text14: { fontSize: 14 },
  // Screens were laid out with this size, whatever its name says.
  text15: { fontSize: 14 },
  text16: { fontSize: 16 },
  text18: { fontSize: 18 },
  text20: { fontSize: 20 },
  text25: { fontSize: 25 },
  textBold: { fontWeight: 'bold' },
  textCenter: { textAlign: 'center' },
  headerTitleText: { fontSize: 18, color: '#3a3a3a' },
  comTitle: { fontSize: 18, color: '#a8a8a8' },

  // Spacing
  pdHor10: { paddingHorizontal: 10 },
  pdHor15: { paddingHorizontal: 15 },
  pdVer8: { paddingVertical: 8 },
  pdVer10: { paddingVertical: 10 },
  pdVer15: { paddingVertical: 15 },
  pdt10: { paddingTop: 10 },
  pdt15: { paddingTop: 15 },
  pdt20: { paddingTop: 20 },
  pdb10: { paddingBottom: 10 },
  pdb15: { paddingBottom: 15 },
  pdb20: { paddingBottom: 20 },

  // Pages
  container: { flex: 1, backgroundColor: '#fff' },
  main: { height: screen.height - 60, marginTop: 10, backgroundColor: '#fff' },
  centerContainer: { alignItems: 'center', justifyContent: 'center' },
  verticalCenter: { justifyContent: 'center' },
  modal: { flex: 1, margin: 0, alignItems: 'center', justifyContent: 'center' },
  BottomBar: { height: 50 },
  rightBtn: { ...row, height: '100%', justifyContent: 'center', paddingHorizontal: 15 },

  // Overlays
  overlay: { ...overlay, zIndex: 99, width: screen.width, height: screen.height },
  overlayLoad: { ...overlay, zIndex: 99, right: 0, bottom: 0, minHeight: screen.height },

  // Section titles
  comTitleOutBox: { height: 56, marginTop: 10, justifyContent: 'center', backgroundColor: '#fff' },
  comTitleBox: { height: 42, justifyContent: 'center', borderLeftWidth: 3, borderLeftColor: yellow },

  // Outlined button
  btnOrange: { borderWidth: thin, borderColor: yellow, borderRadius: 3 },
  btnOrangeTxt: { fontSize: 16, color: yellow },

  // Lines
  borderTop: { borderTopWidth: thin, borderTopColor: '#e7e8ea' },
  borderBt: { borderBottomWidth: thin, borderBottomColor: '#e7e8ea' },
  darkBorderTop: { borderTopWidth: thin, borderTopColor: '#7e7e7e' },
  darkBorderBt: { borderBottomWidth: thin, borderBottomColor: '#a8a8a8' },
  lineStyle: { height: 3, backgroundColor: yellow },
  tabBar: { borderBottomWidth: thin, borderBottomColor: yellow },
  tabBarText: { fontWeight: 'normal' },

  // Text colours
  comImpColor: { color: '#ff1515' },
  black: { color: '#3a3a3a' },
  white: { color: '#fff' },
  gray: { color: '#a8a8a8' },
  deepGray: { color: '#7e7e7e' },
  yellow: { color: yellow },
  orange: { color: '#ff9911' },
  red: { color: '#ff0101' },
  blue: { color: '#62cdff' },
  green: { color: '#4ed5a4' },
  purple: { color: '#d5a2fc' },

  // Marks
  yellowCircle: { ...circle, backgroundColor: '#fff9d9', borderColor: '#f91' },
  blueCircle: { ...circle, backgroundColor: '#ebfbff', borderColor: '#62cdff' },
  triangleUp: { ...triangle, borderBottomWidth: 8, borderBottomColor: '#3a3a3a' },
  triangleDown: { ...triangle, borderTopWidth: 8, borderTopColor: '#3a3a3a' },
});
