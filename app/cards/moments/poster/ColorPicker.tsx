/*
 * Lets the user set a colour in two parts: the wheel gives hue and saturation, the bar below it
 * gives brightness. The picker keeps no colour itself. Each drag goes to onChange, and the thumbs
 * move when the parent passes the new `color` back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { Image } from '../../../core/theme/Image';
import { DragArea } from './DragArea';
import { colorAt, hexOf, type Hsv, placeOf } from './hsv';

/**
 * Sizes are meant for a screen 375 points wide and grow with the real one: at 750 points the unit
 * is 2 and RADIUS is 130.
 */
const unit = screen.width / 375;
const RADIUS = 65 * unit;
/**
 * Not yet scaled, so whoever uses it has to multiply it by the unit.
 */
export const PICKER_WIDTH = 150;
/**
 * As wide as the wheel. A drag to x gives the brightness x / BAR, held between DARKEST and 1: on a
 * bar of 130 points, 65 gives 0.5 and -20 gives 0.1.
 */
const BAR = 2 * RADIUS;
/** Darker colours can't be told apart. */
const DARKEST = 0.1;

type Props = {
  left: number;
  top: number;
  /**
   * Must stay the same while `color` changes, or there would be nothing to go back to.
   */
  before: Hsv;
  color: Hsv;
  onChange: (color: Hsv) => void;
  onClose: () => void;
};

/** A colour wheel that applies each colour at once. The earlier colour can be restored. */
export function ColorPicker({ left, top, before, color, onChange, onClose }: Props) {
  const thumb = placeOf(color, RADIUS);
  // The wheel's thumb and the right end of the bar show the colour at full brightness, so the hue
  // can still be seen when the chosen colour is dark.
  const brightest = hexOf({ ...color, brightness: 1 });
  // Each drag has already been applied, so closing alone would keep the new colour.
  function restore() {
    onChange(before);
    onClose();
  }
  return (
    <View role="group" aria-label="选择颜色" style={[styles.box, { left, top }]}>
      <DragArea onDrag={(point) => onChange({ ...color, ...colorAt(point, RADIUS) })} style={styles.wheel}>
        <Image source={require('../../../assets/img/cards/colorWheel.png')} style={styles.wheel} />
        <View
          style={[
            styles.thumb,
            { left: thumb.x - THUMB / 2, top: thumb.y - THUMB / 2, backgroundColor: brightest },
          ]}
        />
      </DragArea>
      <DragArea
        onDrag={({ x }) => onChange({ ...color, brightness: Math.min(Math.max(x / BAR, DARKEST), 1) })}
        style={styles.bar}
      >
        <LinearGradient colors={['#000', brightest]} start={[0, 0]} end={[1, 0]} style={styles.light} />
        <View
          style={[styles.thumb, { left: color.brightness * (BAR - THUMB), backgroundColor: hexOf(color) }]}
        />
      </DragArea>
      <View style={styles.colors}>
        <Choice label="恢复" color={before} onPress={restore} />
        <Choice label="使用" color={color} onPress={onClose} />
      </View>
    </View>
  );
}

type ChoiceProps = { label: string; color: Hsv; onPress: () => void };

/**
 * The swatch shows the colour that will be in use after the press.
 */
const Choice = ({ label, color, onPress }: ChoiceProps) => (
  <Pressable role="button" onPress={onPress} style={styles.choice}>
    <View style={[styles.color, { backgroundColor: hexOf(color) }]} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * The bar's thumb travels over BAR - THUMB, so that it ends inside the bar: on 130 points, full
 * brightness puts its left edge at 114.
 */
const THUMB = 16;

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    width: PICKER_WIDTH * unit,
    height: 230 * unit,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 9 * unit,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#fff',
    borderRadius: 8,
    backgroundColor: 'rgba(20, 24, 36, 0.82)',
  },
  wheel: { width: 2 * RADIUS, height: 2 * RADIUS },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: THUMB / 2,
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.6)',
  },
  bar: { width: BAR, height: 20, justifyContent: 'center' },
  light: { height: 10, borderRadius: 5 },
  colors: { width: BAR, flexDirection: 'row', gap: 8 },
  choice: { flex: 1, alignItems: 'center', gap: 3 },
  color: { width: '100%', height: 20 * unit, borderWidth: 1, borderColor: '#fff', borderRadius: 4 },
  label: { fontSize: 11, color: '#fff' },
});
