import { Text, type TextProps } from 'react-native';

import { iconGlyphs } from './iconGlyphs';

type Props = TextProps & { name?: string; size?: number; color?: string };

/** One glyph of the icon font, by name. An unknown name draws nothing. */
export function IconFont({ name = '', size = 30, color = '#000', style, ...others }: Props) {
  const glyph = (iconGlyphs as Record<string, string | number>)[name] ?? 0;
  return (
    <Text
      {...others}
      style={[
        { fontFamily: 'iconfont', fontSize: size, fontWeight: 'normal', fontStyle: 'normal', color },
        style,
      ]}
    >
      {typeof glyph === 'number' ? String.fromCharCode(glyph) : glyph}
    </Text>
  );
}
