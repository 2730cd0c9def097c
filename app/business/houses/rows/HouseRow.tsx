import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { lightsUpLate } from '../../../core/native/touch/lightsUpLate';
import { colors, space } from '../../../core/theme/theme';
import { HouseTagChips } from './HouseTagChips';
import { HouseTick, type Tick, TickIcon } from './HouseTick';

/** The parts of a row that its list decides. */
export type RowUse = {
  /** Shown on the left of the row. */
  tick?: Tick;
  /** Shown to the right of the price. If the row can be tapped, it has to fit into 58 x 29. */
  action?: ReactNode;
  /** Null if the list handles taps itself. */
  onPress?: (() => void) | null;
};

type Props = RowUse & {
  /** Usually a `HouseThumbnail`. Without one the texts take the whole width. */
  thumbnail?: ReactNode;
  /** Shown before the title. */
  badge?: ReactNode;
  title: string;
  titleLines?: number;
  /** Shown after the title, and never cut. */
  area?: string;
  /** Puts the area on a line of its own if it doesn't fit beside the title, as rows with a tick always do. */
  wrapsArea?: boolean;
  /** Grey lines of text. Empty ones are left out. */
  lines?: readonly ReactNode[];
  /** The most rows that each of these lines can have. */
  lineRows?: number;
  tags?: readonly string[];
  /** Usually a `PriceLine`. */
  price?: ReactNode;
  /** Shown below everything else. */
  children?: ReactNode;
};

/** The layout that all houses in lists share. */
export function HouseRow({ thumbnail, badge, title, titleLines = 1, area, tick, action, ...props }: Props) {
  const { onPress } = props;
  const wrapsArea = props.wrapsArea || !!tick;
  const row = (
    <Shell onPress={onPress} tick={tick?.onPress ? undefined : tick}>
      {thumbnail}
      <View style={styles.body}>
        <View style={[styles.line, wrapsArea && styles.wrapped]}>
          {badge}
          <Text numberOfLines={titleLines} style={styles.title}>
            {title}
          </Text>
          {!!area && <Text style={styles.area}>{area}</Text>}
        </View>
        {props.lines?.filter(Boolean).map((line, index) => (
          <Text key={index} numberOfLines={props.lineRows ?? 1} style={styles.grey}>
            {line}
          </Text>
        ))}
        <HouseTagChips tags={props.tags} style={styles.tags} />
        <View style={styles.line}>
          <View style={styles.price}>{props.price}</View>
          {!!action && onPress ? <View style={BUTTON} /> : action}
        </View>
        {props.children}
      </View>
    </Shell>
  );
  if (!tick?.onPress && !(action && onPress)) return row;
  return (
    <View style={styles.frame}>
      {tick?.onPress && <HouseTick tick={tick} title={title} />}
      <View style={styles.besideTick}>{row}</View>
      {/* Above the row, not inside it, because a button can't contain another one. */}
      {!!action && !!onPress && <View style={styles.button}>{action}</View>}
    </View>
  );
}

/** Only without `onPress` may a row contain buttons, because it isn't one itself then. */
function Shell({ onPress, tick, children }: Pick<Props, 'onPress' | 'tick' | 'children'>) {
  const content = (
    <>
      {tick && (
        <View style={styles.tick}>
          <TickIcon {...tick} />
        </View>
      )}
      {children}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      {...lightsUpLate}
      role={tick ? 'checkbox' : 'button'}
      aria-checked={tick?.isChosen}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      {content}
    </Pressable>
  );
}

type PriceProps = {
  amount: string;
  unit?: string;
  /** Shown after the price, small and grey. */
  note?: string;
};

export const PriceLine = ({ amount, unit, note }: PriceProps) => (
  <Text numberOfLines={1} style={styles.unit}>
    <Text style={styles.amount}>{amount}</Text>
    {!!amount && unit}
    {!!note && <Text style={styles.note}>{'\u2002' + note}</Text>}
  </Text>
);

const BUTTON = { width: 58, height: 29 };

const styles = StyleSheet.create({
  frame: { flexDirection: 'row' },
  besideTick: { flex: 1 },
  button: { position: 'absolute', right: space.medium, bottom: 10 },
  tick: { justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 10, paddingHorizontal: space.medium },
  pressed: { backgroundColor: colors.page },
  body: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 20, color: colors.text },
  area: { fontSize: 16, lineHeight: 20, color: colors.text },
  grey: { fontSize: 11, lineHeight: 15, color: colors.secondary },
  tags: { marginTop: 2 },
  price: { flex: 1 },
  amount: { fontSize: 17 },
  unit: { fontSize: 10, lineHeight: 20, color: colors.price },
  note: { color: colors.secondary },
});
