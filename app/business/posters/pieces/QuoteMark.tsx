/*
 * Draws a quotation mark as one filled vector path, scaled to the given width. It is placed
 * absolutely, so the caller's style decides where it stands.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/**
 * The height follows from `width` by the 45 by 29 box of the path: a width of 90 gives 58.
 */
type Props = { color: ColorValue; width: number; isClosing?: boolean; style: StyleProp<ViewStyle> };

/** A large quotation mark, for the broker's words about himself. */
export const QuoteMark = ({ color, width, isClosing = false, style }: Props) => (
  <View style={[styles.mark, isClosing && styles.closing, style]}>
    <Svg width={width} height={(width * 29) / 45} viewBox="0 0 45 29">
      <Path
        fill={color}
        d="M9.5 29a9 9 0 0 1-9-9.4C.5 9.200 7 2.400 17.500 0l1 3.600c-5 1.700-8.200 4.300-9 7.500 5 .2 9 4 9 9a9 9 0 0 1-9 8.900zm25 0a9 9 0 0 1-9-9.400C25.500 9.200 32 2.400 42.500 0l1 3.600c-5 1.700-8.200 4.300-9 7.500 5 .2 9 4 9 9a9 9 0 0 1-9 8.900z"
      />
    </Svg>
  </View>
);

/**
 * The caller's style is applied last, so a `transform` in it would replace the half turn of a
 * closing mark.
 */
const styles = StyleSheet.create({
  mark: { position: 'absolute' },
  closing: { transform: [{ rotate: '180deg' }] },
});
