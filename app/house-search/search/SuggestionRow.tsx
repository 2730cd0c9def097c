/*
 * Draws one suggestion as a row with two separate touch areas: the name on the left and the count
 * with its tick on the right. It holds no state, so whoever renders it decides what is chosen and
 * what a tap does; the real list and the samples of the guide both rely on that.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { HouseTagChips } from '../../business/houses/rows/HouseTagChips';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { isSome } from '../../core/tool/numbers';
import { Highlighted } from '../../widgets/search/Highlighted';
import type { Suggestion } from './houseSearch';

type Props = {
  item: Suggestion;
  /**
   * Highlighted in the label only; the other name follows in brackets as plain text.
   */
  keyword: string;
  /** The unit of `count`. */
  unit: string;
  /**
   * Sets the icon, its colour and `aria-checked` together, so the look and the spoken state cannot
   * drift apart.
   */
  isChosen: boolean;
  /** A tap on the name. */
  onSearch: () => void;
  /** A tap on the tick. */
  onToggle: () => void;
};

/**
 * The label of the tick includes the state, since the same building may stand in several rows: 大厦7
 * with 无效 reads 选择大厦7无效. A count of 12 with the unit 套 shows as 12套.
 */
export const SuggestionRow = ({ item, keyword, unit, isChosen, onSearch, onToggle }: Props) => (
  <View style={styles.row}>
    <Pressable
      role="button"
      style={({ pressed }) => [styles.name, pressed && styles.pressed]}
      onPress={onSearch}
    >
      <HouseTagChips tags={item.status ? [item.status] : []} />
      <Text numberOfLines={1} style={styles.label}>
        <Highlighted keyword={keyword}>{item.label}</Highlighted>
        {item.otherName ? `(${item.otherName})` : ''}
      </Text>
    </Pressable>
    <Pressable
      role="checkbox"
      accessibilityLabel={`选择${item.label ?? ''}${item.status ?? ''}`}
      aria-checked={isChosen}
      style={styles.tick}
      onPress={onToggle}
    >
      <Text style={styles.count}>{isSome(item.count) ? item.count + unit : ''}</Text>
      <IconFont
        name={isChosen ? 'xuanzhong3' : 'weixuanzhong2'}
        size={14}
        color={isChosen ? colors.active : colors.text}
      />
    </Pressable>
  </View>
);

/**
 * The fixed width of `tick` lines up the names of all rows, whatever the length of the count. The
 * padding is part of the width, so adding `space.medium` leaves 80 for the count and the icon.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.small, paddingLeft: space.medium },
  pressed: { backgroundColor: colors.chosenRow },
  label: { flex: 1, fontSize: text.normal, color: colors.text },
  tick: {
    width: 80 + space.medium,
    paddingRight: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.tiny,
  },
  count: { fontSize: text.small, color: colors.muted },
});
