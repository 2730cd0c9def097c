/*
 * Lays the logo, the date and a ring with the code over a poster. The marks are placed absolutely,
 * so the parent has to be the view that has the poster's size. Logo and date share `coloured`,
 * which dims a mark while it is pressed and reports a long press through onPick. The parent then
 * changes `inks`, and the marks are drawn again in the new colour.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MiniProgramCode } from '../../../business/posters/pieces/MiniProgramCode';
import { screen } from '../../../core/native/metrics';
import { useToday } from '../../../core/time/useNow';
import { DateBadge } from './DateBadge';
import { hexOf, type Hsv } from './hsv';
import { LogoMark } from './LogoMark';

const unit = screen.width / 375;

/** A mark that the broker can colour. */
export type Mark = 'logo' | 'date';

type Props = {
  inks: Record<Mark, Hsv>;
  /**
   * Can be undefined while the card is still loading, and is passed on to MiniProgramCode as it
   * is.
   */
  code: string | undefined;
  /** Runs after a long press, with the distance of the finger from the left. */
  onPick: (mark: Mark, x: number) => void;
};

/** The logo, the date and the broker's code on a ready-made poster. */
export function PosterMarks({ inks, code, onPick }: Props) {
  // From the 10th on, the day has two digits and DateBadge moves its ending from 6 units to 0 from
  // its right edge. Moving the badge from 32 to 38 units makes up for that: 32 + 6 and 38 + 0 both
  // leave the ending 38 units from the poster's edge.
  const isLateInMonth = new Date(useToday()).getDate() > 9;
  // A press must last 1500 milliseconds before onPick runs. pageX is measured across the page and
  // not within the mark, so the picker can be placed by it.
  const coloured = (mark: Mark, label: string, style: StyleProp<ViewStyle>, children: ReactNode) => (
    <Pressable
      role="button"
      accessibilityLabel={label}
      accessibilityHint="长按更换颜色"
      delayLongPress={1500}
      onLongPress={({ nativeEvent }) => onPick(mark, nativeEvent.pageX)}
      style={({ pressed }) => [styles.mark, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
  return (
    <>
      {coloured('logo', '平台标志', styles.logo, <LogoMark color={hexOf(inks.logo)} />)}
      {coloured(
        'date',
        '今天的日期',
        { top: 28 * unit, right: (isLateInMonth ? 38 : 32) * unit },
        <DateBadge color={hexOf(inks.date)} />,
      )}
      <View style={styles.ring}>
        <View style={styles.largeDot} />
        <View style={styles.smallDot} />
        <MiniProgramCode url={code} size={50 * unit} margin={2 * unit} />
      </View>
    </>
  );
}

/**
 * `as const` keeps the literal type that a style needs, as `position` would otherwise widen to
 * string. A radius of the full size is more than the half needed for a circle.
 */
const dot = (size: number) => ({
  position: 'absolute' as const,
  width: size * unit,
  height: size * unit,
  borderRadius: size * unit,
  backgroundColor: '#fff',
});

const styles = StyleSheet.create({
  mark: { position: 'absolute' },
  pressed: { opacity: 0.5 },
  logo: { top: 32.6 * unit, left: 50 * unit },
  ring: {
    position: 'absolute',
    bottom: 24 * unit,
    alignSelf: 'center',
    width: 62 * unit,
    height: 62 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#fff',
    borderRadius: 31 * unit,
  },
  largeDot: { ...dot(4), left: 6 * unit, bottom: 7 * unit },
  smallDot: { ...dot(2.4), right: 8 * unit, top: 7 * unit },
});
