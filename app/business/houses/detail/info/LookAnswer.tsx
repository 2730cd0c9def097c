/*
 * Draws a small window with facts that have been looked up, over a backdrop. The caller owns the
 * state: it passes the height of the tap and the lines, and hides the window when `onClose` runs.
 * From `pageY` the box works out whether it fits above the link; if not, it goes to the middle of
 * the screen and has no pointer.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { IconFont } from '../../../../core/theme/IconFont';
import { colors, shadow, text } from '../../../../core/theme/theme';
import { isFigure } from '../../../../core/tool/numbers';
import { AppWindow } from '../../../../widgets/dialogs/windows/AppWindow';
import { Backdrop } from '../../../../widgets/dialogs/windows/Backdrop';

/**
 * Fixed, so that the left edge can be worked out before the box is laid out: on a screen 375
 * points wide it is (375 - 245) / 2 = 65.
 */
const WIDTH = 245;
/**
 * The least height of the box, not its real one; a longer text makes it taller.
 */
const HEIGHT = 120;

type Props = {
  visible: boolean;
  /** Where the broker has tapped, in points from the top of the screen. */
  pageY: number;
  /**
   * The labels serve as React keys, so they have to differ within one answer.
   */
  lines: readonly (readonly [label: string, fact: string])[];
  /** For how many houses he has looked up something today. */
  count?: number;
  onClose: () => void;
};

/** Shows the facts that were looked up, next to the link that was tapped. */
export function LookAnswer({ visible, pageY, lines, count, onClose }: Props) {
  // The box ends 10 points above the tap and needs HEIGHT on top of that. A tap at 131 puts the
  // bottom edge at 121 and leaves room for 120 points; a tap at 130 or less sends the box to the
  // middle.
  const isAbove = pageY > HEIGHT + 10;
  const { width, height } = useWindowDimensions();
  return (
    <AppWindow visible={visible} onBack={onClose}>
      <Backdrop isDark={false} onPress={onClose} />
      <View
        style={[
          styles.box,
          { left: (width - WIDTH) / 2 },
          isAbove ? { top: pageY - 10, transform: upwards } : { top: (height - HEIGHT) / 2 },
        ]}
      >
        {lines.map(([label, fact]) => (
          <Text key={label} style={styles.line}>
            <Text style={styles.label}>{label}：</Text>
            {fact}
          </Text>
        ))}
        {isFigure(count) && (
          <Text style={styles.count}>
            今日已查看房源<Text style={styles.number}> {String(count)} </Text>套
          </Text>
        )}
        <Pressable role="button" aria-label="关闭" hitSlop={10} onPress={onClose} style={styles.close}>
          <IconFont name="guanbi" size={10} color="#000" />
        </Pressable>
        {isAbove && <View style={styles.pointer} />}
      </View>
    </AppWindow>
  );
}

/** The box grows upwards with a long text, so that it doesn't cover the link. */
const upwards = [{ translateY: '-100%' as const }];

/**
 * The pointer is a square turned by 45 degrees that hangs 5 points below the edge. It has the
 * colour of the box, so its lower corner looks like a tip.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    width: WIDTH,
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingVertical: 15,
    paddingHorizontal: 25,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  line: { fontSize: text.medium, lineHeight: 24, color: colors.text },
  label: { color: colors.muted },
  count: { marginTop: 8, fontSize: 13, color: colors.muted },
  number: { color: colors.price },
  close: { position: 'absolute', top: 10, right: 10 },
  pointer: {
    position: 'absolute',
    left: 100,
    bottom: -5,
    width: 10,
    height: 10,
    backgroundColor: colors.surface,
    transform: [{ rotate: '45deg' }],
  },
});
