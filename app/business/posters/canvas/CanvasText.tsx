/*
 * Draws one text of a poster at its place, with an optional unit after it or as a badge. What the
 * unit or the badge's padding needs is taken off the width first, then `fitText` finds a font size
 * for the rest. All of this is reckoned in poster units, and `scale` is applied only in the
 * styles.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fitText, LINE, textWidth } from '../pieces/fitText';
import { exact } from '../pieces/posterStyles';
import type { TextPlace } from './PosterDocument';
import { useTypeface } from './typefaces';

type Props = {
  data: string;
  /** Shown after the text in small letters. */
  unit?: string;
  css: TextPlace;
  scale: number;
};

/** Distance from the top of a line to its baseline, as a multiple of the font size. */
const BASELINE = 1.06;
/**
 * The unit keeps this size even when the text before it shrinks.
 */
export const UNIT_SIZE = 18;
/** If a line doesn't fit at this part of its size, it is cut with an ellipsis. */
const SMALLEST = 0.7;
const BADGE = { width: 84, padding: 8 };

export function CanvasText({ data, unit = '', css, scale }: Props) {
  const fontFamily = useTypeface(css.fontFamily);
  // This has to stay below `useTypeface`, since a hook must run on every render.
  if (!data) return null;

  const { fontWeight, color, textAlign, backgroundColor } = css;
  const height = 'height' in css ? css.height : undefined;
  // A badge reserves 2 * 8 = 16 for its padding. Otherwise the unit's width is reserved, including
  // the space before it.
  const rest = backgroundColor ? 2 * BADGE.padding : textWidth(unit && ' ' + unit) * UNIT_SIZE;
  const width = css.width - rest;
  const { text, fontSize: fitting } = fitText(data, { fontSize: css.fontSize, width, height });
  // With a height the fitted size is used as it is. A single line stops at 70 percent, so a size
  // of 40 never falls below 28.
  const fontSize = height ? fitting : Math.max(fitting, css.fontSize * SMALLEST);
  // Uses the final size, so the baseline stays put when letters shrink: for a baseline of 100 and
  // a size of 20 the top is 78.8.
  const top = 'top' in css ? css.top : css.baseline - fontSize * BASELINE;
  return (
    <View
      style={[
        styles.place,
        { left: css.left * scale, top: top * scale, width: css.width * scale },
        !!height && { height: height * scale },
      ]}
    >
      <Text
        numberOfLines={height ? 2 : 1}
        style={[
          {
            ...exact,
            fontSize: fontSize * scale,
            lineHeight: fontSize * LINE * scale,
            fontWeight,
            fontFamily,
            color,
            textAlign,
          },
          !!backgroundColor && [
            styles.badge,
            { backgroundColor, minWidth: BADGE.width * scale, paddingHorizontal: BADGE.padding * scale },
          ],
        ]}
      >
        {text}
        {!!unit && <Text style={{ fontSize: UNIT_SIZE * scale, fontWeight: 'normal' }}> {unit}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', justifyContent: 'center' },
  badge: { alignSelf: 'center', overflow: 'hidden', borderRadius: 20 },
});
