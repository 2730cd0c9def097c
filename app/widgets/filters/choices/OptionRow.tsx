import { Pressable, StyleSheet, Text } from 'react-native';

import { lightsUpLate } from '../../../core/native/touch/lightsUpLate';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import type { FilterOption } from '../../../domain/filters/FilterOption';

type Option = Pick<FilterOption, 'value' | 'label' | 'count' | 'onIcon'>;

type Props<Item extends Option> = {
  item: Item;
  onPress: (item: Item) => void;
  /** Shows a tick on each row, for columns in which several can be chosen. "不限", which has no value, gets none. */
  multiple?: boolean;
  /** False hides the tick even then. */
  icon?: boolean;
  /** The value of the row whose options show in the next column. */
  clickId?: string;
  /** The chosen options or their values. */
  selectList?: readonly (string | { value: string })[];
  /** True if only a part of what the row stands for is chosen. */
  indeterminate?: boolean;
};

export function OptionRow<Item extends Option>({ item, onPress, selectList = [], ...props }: Props<Item>) {
  const { multiple, icon = true, clickId, indeterminate } = props;
  const isChosen = selectList.some((one) => (typeof one === 'string' ? one : one.value) === item.value);
  const color = isChosen ? colors.active : colors.text;
  const label = item.count ? `${item.label} (${item.count})` : item.label;

  return (
    <Pressable
      {...lightsUpLate}
      role={multiple ? 'checkbox' : 'radio'}
      aria-checked={multiple && indeterminate ? 'mixed' : isChosen}
      accessibilityLabel={label}
      onPress={() => onPress(item)}
      style={({ pressed }) => [
        styles.row,
        clickId === item.value && styles.current,
        pressed && styles.pressed,
      ]}
    >
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
      {multiple && icon && !!item.value && !item.onIcon && (
        <IconFont
          name={indeterminate ? 'indeterminate' : isChosen ? 'xuanzhong3' : 'weixuanzhong2'}
          size={14}
          color={color}
        />
      )}
    </Pressable>
  );
}

export const OPTION_HEIGHT = 50;

const styles = StyleSheet.create({
  row: {
    height: OPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
    backgroundColor: colors.surface,
  },
  current: { backgroundColor: colors.chosenRow },
  pressed: { backgroundColor: '#dbdbdb' },
  label: { flex: 1, fontSize: text.normal },
});
