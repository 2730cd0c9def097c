import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, Primary, space } from '../../../core/theme/theme';
import { HouseTagChips } from './HouseTagChips';

type Props = {
  /** As a rule a `HouseThumbnail`; without one the texts take the whole width. */
  thumbnail?: ReactNode;
  /** Stands before the title. */
  badge?: ReactNode;
  title: string;
  titleLines?: number;
  /** Follows the title and is never cut. */
  area?: string;
  /** The grey lines; empty ones are left out. */
  lines?: readonly string[];
  tags?: readonly string[];
  /** As a rule a `PriceLine`. */
  price?: ReactNode;
  /** Stands at the right of the price. */
  action?: ReactNode;
  /** Stands under all of it. */
  children?: ReactNode;
  onPress?: () => void;
};

/** The shape of every house in a list. It shows what it is given and reports the tap. */
export const HouseRow = ({ thumbnail, badge, title, titleLines = 1, area, ...props }: Props) => (
  <Shell onPress={props.onPress}>
    {thumbnail}
    <View style={styles.body}>
      <View style={styles.line}>
        {badge}
        <Text numberOfLines={titleLines} style={styles.title}>
          {title}
        </Text>
        {!!area && <Text style={styles.area}>{area}</Text>}
      </View>
      {props.lines?.filter(Boolean).map((line, index) => (
        <Text key={index} numberOfLines={1} style={styles.grey}>
          {line}
        </Text>
      ))}
      <HouseTagChips tags={props.tags} style={styles.tags} />
      <View style={styles.line}>
        <View style={styles.price}>{props.price}</View>
        {props.action}
      </View>
      {props.children}
    </View>
  </Shell>
);

/** A row that is no button itself may hold some. */
const Shell = ({ onPress, children }: Pick<Props, 'onPress' | 'children'>) =>
  onPress ? (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      {children}
    </Pressable>
  ) : (
    <View style={styles.row}>{children}</View>
  );

type PriceProps = {
  amount: string;
  unit?: string;
  /** Follows in small grey type. */
  note?: string;
};

export const PriceLine = ({ amount, unit, note }: PriceProps) => (
  <Text numberOfLines={1} style={styles.unit}>
    <Text style={styles.amount}>{amount}</Text>
    {unit}
    {!!note && <Text style={styles.note}>{'\u2002' + note}</Text>}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.medium, paddingVertical: 10, paddingHorizontal: space.medium },
  pressed: { backgroundColor: colors.page },
  body: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 20, color: colors.text },
  area: { fontSize: 16, lineHeight: 20, color: colors.text },
  grey: { fontSize: 11, lineHeight: 15, color: Primary.secondary },
  tags: { marginTop: 2 },
  price: { flex: 1 },
  amount: { fontSize: 17 },
  unit: { fontSize: 10, lineHeight: 20, color: colors.price },
  note: { color: Primary.secondary },
});
