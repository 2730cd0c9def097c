/*
 * Draws the controls above the visitor list: batch mode, the blacklist filter and the order by
 * time. It keeps no state, so what it shows follows from black and sort, and taps are reported
 * through the callbacks.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';

/** By the latest interaction: the server's own order, latest first, earliest first. */
const timeSorts = [undefined, 'TIME_MAX', 'TIME_MIN'] as const;
/**
 * Derived from the array, so another order added there also needs its text in readOut before the
 * code compiles.
 */
export type TimeSort = (typeof timeSorts)[number];

/**
 * Spoken instead of the visible label, which is the same in all three orders. The server's own
 * order has no entry and falls back to that label.
 */
const readOut = { TIME_MAX: '最新互动，从近到远', TIME_MIN: '最新互动，从远到近' };

type Props = {
  black: boolean;
  sort: TimeSort;
  onBatch: () => void;
  onBlack: () => void;
  /**
   * Receives the order to change to, not the current one.
   */
  onSort: (sort: TimeSort) => void;
};

/**
 * The sort button steps through timeSorts and wraps around: from TIME_MIN at index 2, (2 + 1) % 3
 * gives 0, the server's own order, in which neither arrow is lit.
 */
export const VisitorFilterBar = ({ black, sort, onBatch, onBlack, onSort }: Props) => (
  <View style={styles.bar}>
    <Pressable role="button" hitSlop={8} onPress={onBatch}>
      <Text style={styles.label}>批量操作</Text>
    </Pressable>
    <Pressable role="checkbox" aria-checked={black} hitSlop={8} onPress={onBlack} style={styles.choice}>
      <IconFont
        name={black ? 'xuanzhong21' : 'kuangxuan'}
        size={14}
        color={black ? colors.active : colors.prompt}
      />
      <Text style={styles.label}>显示黑名单访客</Text>
    </Pressable>
    <Pressable
      role="button"
      accessibilityLabel={sort ? readOut[sort] : '最新互动'}
      hitSlop={8}
      onPress={() => onSort(timeSorts[(timeSorts.indexOf(sort) + 1) % timeSorts.length])}
      style={styles.choice}
    >
      <Text style={styles.label}>最新互动</Text>
      <View style={styles.arrows}>
        <IconFont name="xiala" size={7} color={sort === 'TIME_MIN' ? colors.active : colors.prompt} />
        <IconFont name="xiala-down" size={7} color={sort === 'TIME_MAX' ? colors.active : colors.prompt} />
      </View>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { fontSize: text.normal, color: colors.text },
  arrows: { gap: 1 },
});
