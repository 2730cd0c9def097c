import { StyleSheet, type TextStyle } from 'react-native';

import { screen } from '../../../core/native/metrics';

/** Posters whose height follows from their texts are designed for a window of this width. */
export const POSTER_WIDTH = 375;

/** Converts a measure of such a poster to this phone's points. */
export const points = (measure: number) => (measure * screen.width) / POSTER_WIDTH;

/** Some browsers round the widths of letters to whole pixels. A line that just fits would then break. */
export const exact = { textRendering: 'geometricPrecision' } as TextStyle;

const ratios = ['flex', 'aspectRatio', 'opacity'];

const inPoints = (style: object) =>
  Object.fromEntries(
    Object.entries(style).map(([key, value]) => [
      key,
      typeof value === 'number' && !ratios.includes(key) ? points(value) : value,
    ]),
  );

/** Like `StyleSheet.create`, for measures of such a poster. */
export const posterStyles: typeof StyleSheet.create = (styles) =>
  StyleSheet.create(
    Object.fromEntries(Object.entries<object>(styles).map(([name, style]) => [name, inPoints(style)])),
  ) as ReturnType<typeof StyleSheet.create<typeof styles>>;
