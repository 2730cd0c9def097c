/*
 * Draws a box with one chip for each chosen tower, or a hint if there are none. It keeps no state:
 * the parent owns both the towers and whether the list is open. The spoken label joins all names,
 * so it also covers chips that are cut from view.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { Tower } from './narrowing';

/**
 * `onOpen` gets the state that is wanted, not the present one: a tap on an open box sends false.
 */
type Props = { value: readonly Tower[]; open: boolean; onOpen: (open: boolean) => void };

/** Shows the chosen towers as far as they fit. A tap opens the list. */
export const BuildingSelectBox = ({ value, open, onOpen }: Props) => (
  <Pressable
    role="combobox"
    accessibilityLabel={`楼栋：${value.map(({ name }) => name).join() || '请选择楼栋'}`}
    aria-expanded={open}
    style={[styles.box, { borderColor: open ? colors.active : colors.faint }]}
    onPress={() => onOpen(!open)}
  >
    <View style={styles.chips}>
      {value.map(({ id, name }) => (
        <Text key={id} numberOfLines={1} style={styles.chip}>
          {name}
        </Text>
      ))}
      {!value.length && <Text style={styles.placeholder}>请选择楼栋</Text>}
    </View>
    <IconFont
      name={open ? 'jiantoushang' : 'jiantouzuo1'}
      size={12}
      color={open ? colors.active : colors.faint}
    />
  </Pressable>
);

/**
 * The chips may wrap, but their container is just as high as one line, 20, and hides the rest.
 * Chips that don't fit thus vanish whole into a second line instead of being squeezed. Change
 * `height` and `lineHeight` together.
 */
const styles = StyleSheet.create({
  box: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.tiny,
    paddingHorizontal: space.small,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.small,
  },
  chips: {
    flex: 1,
    height: 20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.tiny,
    overflow: 'hidden',
  },
  chip: {
    maxWidth: 60,
    paddingHorizontal: space.tiny,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: text.small,
    lineHeight: 20,
    color: colors.surface,
    backgroundColor: '#8E9298',
  },
  placeholder: { fontSize: text.normal, lineHeight: 20, color: colors.faint },
});
