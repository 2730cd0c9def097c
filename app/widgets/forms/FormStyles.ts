/*
 * Holds the style sheet that the form page, its sections and the step bar share. Two fragments,
 * `row` and `value`, are spread into several entries, so a change to one reaches all of these. The
 * blocks from `formBlocks` are spread first, which lets an entry below replace one of the same
 * name. Some entries only make sense on top of another: the step bar lays `currentStep` over
 * `stepItemTop` in an array, where the later style wins.
 */
import { StyleSheet } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import { formBlocks } from './formBlocks';

/**
 * Spread into `formItem` and `selectBox`. Without `as const`, 'row' and 'center' would widen to
 * plain strings, which the style types don't accept.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: space.small } as const;
/**
 * Gives typed, chosen and plain values the same size and right alignment. Entries that spread it
 * add their own properties afterwards: `selectText` and `dateContentText` keep 20 free on the
 * right, which `disableText` takes back to 0 when laid over them.
 */
const value = { flex: 1, textAlign: 'right', fontSize: 15, color: colors.text } as const;

/**
 * Some numbers here depend on each other. The step circle is 25 wide with a radius of 12.5, so it
 * is round. Below the bar's padding of 12 its middle lies at 12 + 12.5 = 24.5, which is also the
 * middle of the line of 1 that starts at `top: 24`. The star at `left: -9` hangs in the section's
 * side padding of 12, so less padding would push it towards the card's edge.
 */
export const FormStyles = StyleSheet.create({
  ...formBlocks,

  // Page
  container: { backgroundColor: '#f7f7f7' },
  formInner: { gap: 10, paddingTop: 10, paddingHorizontal: 8, paddingBottom: 80 },
  // Wide enough for three upload tiles side by side.
  section: { paddingHorizontal: 12, borderRadius: radius.large, backgroundColor: colors.surface },
  formTitle: { paddingTop: space.medium, fontSize: 17, fontWeight: '500', color: colors.text },

  // Step bar
  stepContent: { flexDirection: 'row', paddingVertical: 12, backgroundColor: colors.surface },
  stepLine: {
    position: 'absolute',
    top: 24,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.prompt,
  },
  stepItem: { flex: 1, alignItems: 'center', gap: 6 },
  stepItemTop: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.prompt,
    borderRadius: 12.5,
    backgroundColor: colors.surface,
  },
  stepItemTopText: { fontSize: text.normal, color: colors.faint },
  stepItemText: { fontSize: text.small, color: colors.faint },
  currentStep: { borderColor: colors.accent, backgroundColor: colors.accent },
  currentStepText: { color: colors.surface },
  currentStepItemText: { color: colors.accent },

  // Rows
  formItem: { ...row, minHeight: 50 },
  fileItem: { gap: 10, paddingVertical: space.medium },
  files: { margin: -5 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  txtBox: { minWidth: 72 },
  // Beside a long value, label and star stay at its first line.
  besideValue: { alignSelf: 'flex-start', minHeight: 50, justifyContent: 'center' },
  impTxt: { position: 'absolute', left: -9, top: 16, color: '#FB6041' },
  paramTxt: { fontSize: text.normal, color: colors.text },
  photoText: { fontSize: text.small, color: colors.faint },

  // Values
  formInput: { ...value, minWidth: 0, height: 50, padding: 0, outlineWidth: 0 },
  doubbleFormInput: { textAlign: 'center' },
  unitBox: { alignSelf: 'stretch', justifyContent: 'center' },
  unit: { fontSize: text.normal, color: colors.faint },
  selectBox: { ...row, flex: 1, minHeight: 50 },
  selectText: { ...value, paddingRight: 20 },
  // Aligns the first line of several with the label.
  radioBox: { flex: 1, alignItems: 'flex-end', paddingVertical: 3 },
  dateContent: { flex: 1 },
  dateContentText: { ...value, paddingRight: 20, lineHeight: 50 },
  rightIcon: { position: 'absolute', right: 0 },
  ca8: { color: colors.prompt },
  itemDisabled: { opacity: 0.5, pointerEvents: 'none' },
  // There is no arrow, so the value moves to the edge.
  disableText: { paddingRight: 0, color: colors.faint },
  formText: value,

  // Buttons under the form
  footerContent: { flexDirection: 'row', gap: space.medium, padding: space.medium },
  // With a border, so that it is as large as an outlined button beside it.
  footerBtn: {
    flex: 1,
    width: 'auto',
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.accent,
  },
  prevBtn: {
    flex: 1,
    width: 'auto',
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.surface,
  },
  greyBtn: {
    flex: 1,
    width: 'auto',
    borderWidth: 1,
    borderColor: '#ECEFF5',
    backgroundColor: '#ECEFF5',
  },
  greyBtnText: { color: colors.text },
  faintBtn: { borderColor: '#E7E7E7', backgroundColor: '#E7E7E7' },
  faintBtnText: { color: '#999' },
  disabledBtn: { borderColor: colors.disabled, backgroundColor: colors.disabled },
  prevBtnText: { color: colors.accent },
});
