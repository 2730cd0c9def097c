/*
 * Builds one style sheet that forms share, as it loads. Colours and part of the sizes come from
 * the theme, so a change there reaches these entries, while plain numbers are fixed here. Two
 * entries also depend on the phone: with `system.isIphoneX` the space below `rentContent` is 110
 * instead of 100, and that below `saveBtn` 25 instead of 15. Both are settled once, at loading.
 * `characteristicActive` and `characteristicTextActive` hold nothing but a colour, so they have to
 * come after `characteristicItem` and `characteristicItemText` in a style array to replace theirs.
 */
import { StyleSheet } from 'react-native';

import { system } from '../../core/native/metrics';
import { colors, radius, space, text } from '../../core/theme/theme';

/**
 * Entries spread this first, so a property that follows in the same entry wins over it. `as const`
 * keeps 'row' and 'center' as literal types, since a plain string wouldn't fit React Native's
 * style types. `CRow` is this very object and not a copy.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * Names no direction, so it centres on both axes in a column, which is React Native's default, as
 * well as in a row. Each entry that spreads it adds a height, as there is nothing to centre in
 * without room to spare. `ViewCenter` adds none, and needs its size from elsewhere.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** Styles of older forms, by the names that these use. New forms are tables of rows and need none. */
export const formBlocks = StyleSheet.create({
  // Tips
  headerTips: { gap: space.tiny, padding: space.medium, backgroundColor: colors.accent },
  tipsTitle: { fontSize: 17, color: colors.surface },
  tipsText: { fontSize: 15, color: colors.surface },
  entrustTips: { ...row, height: 40, paddingHorizontal: space.medium },
  entrustTips_txt: { fontSize: text.small, color: colors.muted },

  // Page and rows
  rentContent: { paddingBottom: system.isIphoneX ? 110 : 100 },
  title: { fontSize: 15, fontWeight: 'bold', color: colors.text },
  stepLineCon: { overflow: 'hidden' },
  CRow: row,
  paramTxt2: { maxWidth: 350, fontSize: text.normal, color: colors.text },
  letterSpacing: { letterSpacing: 7 },
  fmPl0: { paddingLeft: 0 },
  fmPr: { paddingRight: space.medium },

  // Inputs and choices
  doubbleBox: { ...row, flex: 1 },
  doubbleTxt: { paddingHorizontal: space.small, fontSize: 15, color: colors.muted },
  selectBox2: { ...row, minHeight: 50 },
  selectText2: { fontSize: 15, color: colors.text },
  radioBox2: { ...row, flexWrap: 'wrap' },
  radioButton: { ...row, minHeight: 44 },
  radioBtn: { width: 60, fontSize: text.normal, color: colors.text },
  checkBoxView: { ...row, width: 140, height: 50 },
  checkBoxViewTxt: { fontSize: text.normal, color: colors.text },
  characteristic: { paddingVertical: space.medium, gap: space.small },
  characteristicTitle: { fontSize: text.normal, color: colors.text },
  characteristicList: { ...row, flexWrap: 'wrap', gap: space.small },
  characteristicItem: {
    ...centred,
    width: '21.5%',
    height: 28,
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
  characteristicItemText: { fontSize: text.small, color: colors.muted },
  characteristicActive: { backgroundColor: colors.activeGround },
  characteristicTextActive: { color: colors.accent },

  // Text areas, files and dates
  TextInputBoxContent: { paddingVertical: space.small },
  TextInputBox: { height: 74, textAlignVertical: 'top', fontSize: text.normal, color: colors.text },
  textAreaBox: { height: 80, textAlignVertical: 'top', fontSize: text.normal, color: colors.text },
  textAreaTip: { position: 'absolute', right: 0, bottom: 0, fontSize: text.small, color: colors.faint },
  fileItemTitle: { fontSize: text.normal, color: colors.text },
  photoTitle: { fontSize: text.normal, fontWeight: 'bold', color: colors.text },
  photoLink: { fontSize: text.small, color: colors.active },
  dateSelect: { ...centred, width: 70, height: 30 },
  dateSelectPlaceHolder: { fontSize: text.normal, color: colors.prompt },

  // Buttons
  footerBtnText: { fontSize: text.medium, color: colors.surface },
  nextBtn: { ...centred, width: 160, height: 44, borderRadius: radius.small, backgroundColor: colors.accent },
  ViewFlex: { ...row, gap: space.medium },
  ViewCenter: centred,
  saveBtn: {
    ...centred,
    height: 44,
    marginBottom: system.isIphoneX ? 25 : 15,
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  saveBtnText: { fontSize: text.medium, color: colors.surface },
  cancelBtn: { ...centred, height: 44, borderRadius: radius.small, backgroundColor: colors.field },
  moreBtn: {
    ...centred,
    width: 205,
    height: 40,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: radius.small,
  },
  moreBtnText: { fontSize: text.normal, color: colors.accent },
  circleIcon: { ...centred, width: 40, height: 40, borderRadius: 20 },

  // Contacts
  contactItem: { ...row, gap: space.small, paddingVertical: space.small },
  contactItemText: {
    height: 19,
    paddingHorizontal: space.tiny,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 19,
    color: colors.muted,
    backgroundColor: colors.field,
  },
});
