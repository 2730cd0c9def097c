/*
 * Draws the controls that float over the map: a labelled button and a pair for zooming. Both share
 * the `button` style as their panel. The first leaves its state to the parent and only reports
 * presses, while the pair calls the camera's `zoomBy` directly.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../app/core/theme/IconFont';
import type { IconName } from '../../../app/core/theme/iconGlyphs';
import { colors } from '../../../app/core/theme/theme';
import type { CameraControl } from './useCamera';

/**
 * Leaving `isOn` out differs from `false`: `undefined` makes a plain button, `false` a switch that
 * is off.
 */
type Props = { icon: IconName; label: string; isOn?: boolean; onPress: () => void };

/** A button above the map. With `isOn` it is a switch, which stays lit while it is on. */
export const MapButton = ({ icon, label, isOn, onPress }: Props) => (
  <Pressable
    role={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, isOn && styles.on, pressed && styles.pressed]}
  >
    <IconFont name={icon} size={18} color={isOn ? colors.surface : colors.text} />
    <Text style={[styles.label, isOn && styles.labelOn]}>{label}</Text>
  </Pressable>
);

/**
 * `zoomBy` multiplies the scale that the map is flying to, not the one on the screen. So two quick
 * presses on plus end at four times the scale, within the camera's limits, and 0.5 exactly undoes
 * 2.
 */
type ZoomProps = Pick<CameraControl, 'zoomBy'> & {
  /** Height of what covers the bottom of the map. The buttons stay above it. */
  above?: number;
};

/** For a mouse, and for hands that can't pinch. */
export const ZoomButtons = ({ zoomBy, above = 0 }: ZoomProps) => (
  <View style={[styles.button, styles.zoom, { bottom: above + 16 }]}>
    <Pressable role="button" accessibilityLabel="放大地图" onPress={() => zoomBy(2)} style={styles.half}>
      <View style={styles.dash} />
      <View style={[styles.dash, styles.upright]} />
    </Pressable>
    <View style={styles.line} />
    <Pressable role="button" accessibilityLabel="缩小地图" onPress={() => zoomBy(0.5)} style={styles.half}>
      <View style={styles.dash} />
    </Pressable>
  </View>
);

/**
 * Width of the buttons in points. The zoom panel is two of these high, 92, and its halves share
 * what the line between them leaves.
 */
const SIZE = 46;

/**
 * `zoom` has to follow `button` in the style list, because it replaces its height and gap. Each
 * `dash` is absolute, so the two of the plus lie on top of each other in the middle, one turned by
 * 90 degrees.
 */
const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE + 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 8,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(30, 50, 90, 0.18)',
  },
  on: { backgroundColor: colors.active },
  pressed: { opacity: 0.8 },
  label: { fontSize: 10, lineHeight: 14, color: colors.text },
  labelOn: { color: colors.surface },
  zoom: { position: 'absolute', right: 12, height: 2 * SIZE, gap: 0 },
  half: { width: SIZE, flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { width: 24, height: 1, backgroundColor: colors.line },
  dash: { position: 'absolute', width: 14, height: 2, borderRadius: 1, backgroundColor: colors.text },
  upright: { transform: [{ rotate: '90deg' }] },
});
