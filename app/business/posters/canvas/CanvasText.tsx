import { StyleSheet, Text, View } from 'react-native';

import { fittedSize, textWidth } from '../pieces/fittedSize';
import type { TextPlace } from './PosterDocument';

type Props = {
  data: string;
  /** Printed small after it */
  unit?: string;
  css: TextPlace;
  scale: number;
  posterHeight: number;
};

/** Lines are as high as Chinese ones are, whatever font the phone has. */
const LINE = 1.4;
/** How much of that lies under the letters. */
const UNDER = 0.3;
const UNIT_SIZE = 16.5;

/** A text that stands on its baseline, so that large and small ones line up. */
export function CanvasText({ data, unit = '', css, scale, posterHeight }: Props) {
  const { left, width, baseline, lines = 1, fontWeight, color, textAlign, backgroundColor } = css;
  const room = width - textWidth(unit) * UNIT_SIZE;
  const fontSize = fittedSize(data, { fontSize: css.fontSize, width: room, lines });
  return (
    <View
      style={{
        position: 'absolute',
        left: left * scale,
        bottom: (posterHeight - baseline - fontSize * UNDER) * scale,
        width: width * scale,
      }}
    >
      {!!backgroundColor && <View style={[StyleSheet.absoluteFill, styles.badge, { backgroundColor }]} />}
      <Text
        numberOfLines={lines}
        style={{ fontSize: fontSize * scale, lineHeight: fontSize * LINE * scale, fontWeight, color, textAlign }}
      >
        {data}
        {!!unit && <Text style={{ fontSize: UNIT_SIZE * scale, fontWeight: 'normal' }}>{unit}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ badge: { borderRadius: 20 } });
