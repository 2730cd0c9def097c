/*
 * Draws the entries of a picker as rows to tick, and a status with a retry where there are no
 * rows. It keeps no choice itself: the screen decides through `isChosen` what is ticked and
 * through `onPress` what a tap does. That way the same list serves pickers of one entry and of
 * several.
 */
import { type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import { TickMark } from '../buttons/TickMark';
import { rowHeightIn } from '../lists/heightOfRows';
import { ListView } from '../lists/ListView';
import { usePageRoom } from '../page/Page';
import { StatusView } from '../page/status/StatusView';
import type { Choices } from './useChoices';

type Props = {
  from: Choices;
  isChosen: (item: EnumItem) => boolean;
  onPress: (item: EnumItem) => void;
  /**
   * Changes only the role that a screen reader hears, radio or checkbox. Keeping one entry or
   * several is up to `onPress`.
   */
  several?: boolean;
  footer?: ReactNode;
};

/** The entries of a picker, or why there are none. */
export function ChoiceList({ from, isChosen, onPress, several = false, footer }: Props) {
  // `items` is undefined while loading and after a failure. The empty list in its place brings up
  // the status view.
  const { items = [], status, isLoading, retry } = from;

  return (
    <ListView
      rows={items}
      rowKey={({ id }) => String(id)}
      renderRow={(item) => (
        <ChoiceRow item={item} isChosen={isChosen(item)} several={several} onPress={() => onPress(item)} />
      )}
      separator
      footer={footer}
      empty={<StatusView status={status} loading={isLoading} onRetry={retry} />}
    />
  );
}

type RowProps = { item: EnumItem; isChosen: boolean; several: boolean; onPress: () => void };

function ChoiceRow({ item, isChosen, several, onPress }: RowProps) {
  // A disabled entry loses its tick and its description, and turns grey.
  const { name, desc, disabled } = item;
  // The separator adds a hairline to each row, so it is taken off here. If the height comes out as
  // 56 and the screen has three pixels to a point, the row gets about 55.67. It is a minimum, so a
  // row with a description can grow.
  const minHeight = rowHeightIn(usePageRoom(), 56) - StyleSheet.hairlineWidth;
  return (
    <Pressable
      role={several ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      aria-disabled={disabled}
      accessibilityLabel={name}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { minHeight }, pressed && styles.pressed]}
    >
      {!disabled && <TickMark isChosen={isChosen} size={15} color={colors.accent} />}
      <View style={styles.texts}>
        <Text style={[styles.name, disabled && styles.disabled]}>{name}</Text>
        {!!desc && !disabled && <Text style={styles.desc}>({desc})</Text>}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
  },
  pressed: { backgroundColor: colors.chosenRow },
  texts: { flex: 1, gap: 2 },
  // Without a height, Chinese letters hang too low beside the mark.
  name: { fontSize: text.medium, lineHeight: 21, color: colors.text },
  disabled: { color: colors.disabled },
  desc: { fontSize: text.small, color: colors.faint },
});
