import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/**
 * The font of a text on an Android. React Native measures texts with the system's usual one, but draws them with that
 * which the phone's maker or owner has chosen, and cuts off what is wider (`TextLayoutManager.kt`). Only a text that
 * names its font is measured as it is drawn. One within another text takes over the font of that.
 */
export function namedFont(style: StyleProp<TextStyle>, isInText: boolean): TextStyle | undefined {
  const { fontFamily, fontWeight } = StyleSheet.flatten(style) ?? {};
  if (fontFamily || (isInText && !fontWeight)) return undefined;
  // A named font is regular or bold. What lies between is a font of its own, in which Chinese titles would look thin.
  if (Number(fontWeight) === 500) return { fontFamily: 'sans-serif-medium' };
  return { fontFamily: 'sans-serif', fontWeight: Number(fontWeight) === 600 ? 'bold' : fontWeight };
}
