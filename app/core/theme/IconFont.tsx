import { Text, type TextProps } from 'react-native';

import { iconGlyphs, type IconName } from './iconGlyphs';

type Props = TextProps & { name?: IconName; size?: number; color?: string };

/**
 * One glyph of the icon font. Screen readers skip it, so a button that shows only
 * an icon needs an `accessibilityLabel`.
 */
export const IconFont = ({ name, size = 30, color = '#000', style, ...others }: Props) => (
  <Text
    aria-hidden
    // Else an iPhone would still stop at an icon that stands alone.
    accessible={false}
    {...others}
    style={[
      { fontFamily: 'iconfont', fontSize: size, fontWeight: 'normal', fontStyle: 'normal', color },
      style,
    ]}
  >
    {name && iconGlyphs[name]}
  </Text>
);
