import { type StyleProp, Text, type TextStyle } from 'react-native';

import { fitText, LINE, textWidth } from './fitText';
import { exact, points } from './posterStyles';

export const UNIT_SIZE = 11;

type Props = {
  text: string;
  /** Shown after the text in small letters. */
  unit?: string;
  fontSize: number;
  /** If the text doesn't fit at this size, it is cut with an ellipsis. */
  smallest?: number;
  width: number;
  /** Room for two lines. They are used if one line would be too small. */
  height?: number;
  style: StyleProp<TextStyle>;
};

/** A text that is drawn smaller if it has too little room. */
export function FittedText({ text, unit = '', fontSize, smallest = 0, width, height, style }: Props) {
  const room = { fontSize, width: width - textWidth(unit && ' ' + unit) * UNIT_SIZE, height };
  const fitted = fitText(text, room);
  const size = Math.max(smallest, fitted.fontSize);
  return (
    <Text
      numberOfLines={height ? 2 : 1}
      style={[exact, { fontSize: points(size), lineHeight: points(size * LINE) }, style]}
    >
      {fitted.text}
      {!!unit && <Text style={{ fontSize: points(UNIT_SIZE), fontWeight: 'normal' }}> {unit}</Text>}
    </Text>
  );
}
