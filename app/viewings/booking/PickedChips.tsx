/*
 * Shows the picked items as chips that wrap onto further lines, with a button for another one at
 * the end. It keeps no state of its own: a press only calls back, and the chips change when the
 * parent passes new items.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';

type Props = {
  /**
   * The id is the React key as well as what `onRemove` gets, so it must be unique within the list.
   */
  items: { id: string; text: string }[];
  onRemove: (id: string) => void;
  /** Text of the button that adds another one. */
  add: string;
  onAdd: () => void;
};

export const PickedChips = ({ items, onRemove, add, onAdd }: Props) => (
  <View style={styles.chips}>
    {items.map(({ id, text: name }) => (
      <View key={id} style={styles.chip}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Pressable
          role="button"
          accessibilityLabel={`移除${name ?? ''}`}
          hitSlop={10}
          onPress={() => onRemove(id)}
        >
          <IconFont name="guanbi" size={12} color={colors.faint} />
        </Pressable>
      </View>
    ))}
    <Pressable
      role="button"
      onPress={onAdd}
      style={({ pressed }) => [styles.chip, styles.add, pressed && styles.pressed]}
    >
      <IconFont name="zengjia" size={12} color={colors.active} />
      <Text style={styles.addText}>{add}</Text>
    </Pressable>
  </View>
);

/**
 * `flexShrink` on the name, within a chip at most as wide as the row, leaves room for the remove
 * button beside a long name.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.small },
  chip: {
    maxWidth: '100%',
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
  name: { flexShrink: 1, fontSize: text.normal, color: colors.text },
  add: { backgroundColor: colors.surface, borderWidth: 1, borderColor: colors.active },
  pressed: { opacity: 0.6 },
  addText: { fontSize: text.normal, color: colors.active },
});
